import { KubPlatform } from 'kub_platform';

/** Whether a firm's SDK can be used: browsers have none, but the lender may have a page that stands in. */
export const hasSdk = (browserPage: string): boolean => KubPlatform.os !== 'web' || browserPage !== '';
