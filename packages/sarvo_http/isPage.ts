import type { HttpResponse } from './HttpRequest.ts';

/** Some pages are declared as something else. */
const pageStart = /^\s*<(!doctype|html)/i;

/** Proxies, networks that want a sign-in and maintenance answer with pages. The back-end never does. */
export const isPage = ({ headers, body }: Pick<HttpResponse, 'headers' | 'body'>): boolean =>
  typeof body === 'string' &&
  body !== '' &&
  (headers['content-type']?.includes('html') || pageStart.test(body));
