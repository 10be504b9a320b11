/*
 * Sorts the addresses from hosts into what web views need: the app's own host names, known pages,
 * and sources for videos and maps.
 */
import type { WebPages } from 'sarvo_shared_core';
import { apiBaseUrl, isLocalBackEnd, withSlash } from './backEnd.ts';
import { hosts } from './hosts.ts';

const ownPages = [
  apiBaseUrl,
  hosts.identityBaseUrl,
  hosts.insiderBaseUrl,
  hosts.webBaseUrl,
  hosts.registrationUrl,
  hosts.payLaterUrl,
  hosts.payLaterOnboardingUrl,
];

export const webPages: WebPages = {
  ownHosts: [...new Set(ownPages.filter(Boolean).map((url) => new URL(url).hostname))],
  familiarPages: (process.env.EXPO_PUBLIC_FAMILIAR_PAGES ?? '').split(' ').filter(Boolean),
  applications: [hosts.registrationUrl, hosts.payLaterUrl].filter(Boolean),
  privacyNotice: hosts.privacyNoticeUrl,
  site: hosts.siteUrl,
  videoPlayer: withSlash(
    process.env.EXPO_PUBLIC_VIDEO_URL ||
      (isLocalBackEnd ? `${apiBaseUrl}media/player/` : 'https://www.youtube-nocookie.com/embed/'),
  ),
  mapTiles: {
    url: process.env.EXPO_PUBLIC_MAP_TILES_URL || `${apiBaseUrl}tiles/{z}/{x}/{y}`,
    attribution: process.env.EXPO_PUBLIC_MAP_ATTRIBUTION ?? '',
  },
};
