import type { WebPages } from 'sarvo_shared_core';
import { hosts } from './hosts.ts';

const { apiBaseUrl, identityBaseUrl, insiderBaseUrl, webBaseUrl, registrationUrl, payLaterUrl } = hosts;
const ownPages = [apiBaseUrl, identityBaseUrl, insiderBaseUrl, webBaseUrl, registrationUrl, payLaterUrl];

export const webPages: WebPages = {
  ownHosts: [...new Set(ownPages.map((url) => new URL(url).hostname))],
  familiarPages: (process.env.EXPO_PUBLIC_FAMILIAR_PAGES ?? '').split(' ').filter(Boolean),
  privacyNotice: hosts.privacyNoticeUrl,
  site: hosts.siteUrl,
  videoPlayer: process.env.EXPO_PUBLIC_VIDEO_URL ?? `${apiBaseUrl}media/player/`,
  mapTiles: {
    url: process.env.EXPO_PUBLIC_MAP_TILES_URL ?? `${apiBaseUrl}tiles/{z}/{x}/{y}`,
    attribution: process.env.EXPO_PUBLIC_MAP_ATTRIBUTION ?? '',
  },
};
