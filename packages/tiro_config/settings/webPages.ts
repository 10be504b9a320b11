import type { WebPages } from 'sarvo_shared_core';
import { hosts } from './hosts.ts';

const { apiBaseUrl, identityBaseUrl, insiderBaseUrl, webBaseUrl, registrationUrl, payLaterUrl } = hosts;
const ownPages = [apiBaseUrl, identityBaseUrl, insiderBaseUrl, webBaseUrl, registrationUrl, payLaterUrl];

export const webPages: WebPages = {
  ownHosts: [...new Set(ownPages.map((url) => new URL(url).hostname))],
  familiarPages: (process.env.EXPO_PUBLIC_FAMILIAR_PAGES ?? '').split(' ').filter(Boolean),
  privacyNotice: hosts.privacyNoticeUrl,
};
