/*
 * Gives a browser one analytics channel; each call makes a client with a new id.
 */
import { BrowserAnalytics } from './BrowserAnalytics.ts';
import type { ISdks } from './ISdks.ts';

export const sdks: ISdks = {
  firebase: (browserUrl) => (browserUrl === '' ? null : new BrowserAnalytics(browserUrl)),
  ga360: null,
  sas360: undefined,
  social: null,
};
