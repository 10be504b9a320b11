import { Hono } from 'hono';
import { authenticationRoutes } from './authenticationRoutes.ts';
import type { SignedInEnv } from './authorise.ts';
import { pairingRoutes } from './pairingRoutes.ts';
import { phoneChangeRoutes } from './phoneChangeRoutes.ts';
import { recoveryRoutes } from './recoveryRoutes.ts';
import { signUpRoutes } from './signUpRoutes.ts';
import { userRoutes } from './userRoutes.ts';
import { verificationRoutes } from './verificationRoutes.ts';

/** All but the token endpoint; every call carries an access token, if only an anonymous one. */
export const identityService = new Hono<SignedInEnv>()
  .route('/', verificationRoutes)
  .route('/', signUpRoutes)
  .route('/', authenticationRoutes)
  .route('/', recoveryRoutes)
  .route('/', phoneChangeRoutes)
  .route('/', pairingRoutes)
  .route('/', userRoutes);
