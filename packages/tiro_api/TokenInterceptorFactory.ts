import { token } from 'sarvo_core';
import type { HttpClient, HttpInterceptor } from 'sarvo_http';

/**
 * Makes the interceptor that gives a client's requests the customer's token and renews it.
 * Registered without a name, and as "authorized_token_manager" for clients that have no token while the app is locked.
 */
export type TokenInterceptorFactory = (client: HttpClient) => HttpInterceptor;
export const TokenInterceptorFactory = token<TokenInterceptorFactory>('TokenInterceptorFactory');
