/*
 * Configures web pages with reserved `.example` hosts and `data:` addresses, so that the values
 * themselves load without a server.
 */
import type { WebPages } from 'sarvo_shared_core';

/**
 * The `#` of its colours would begin a URL's fragment, so the tile goes through
 * `encodeURIComponent` below.
 */
const ground = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
  <path fill="#F2F2F2" d="M0 0h256v256H0Z"/><path stroke="#FFFFFF" stroke-width="12" d="M0 128h256M128 0v256"/>
</svg>`;

/** For tests and the gallery, which have no network. */
export const testWebPages: WebPages = {
  ownHosts: ['tiro.example'],
  familiarPages: ['https://forms.example/Pages'],
  applications: ['https://tiro.example/apply'],
  privacyNotice: 'https://tiro.example/privacy',
  site: 'https://tiro.example/',
  videoPlayer: 'data:text/html,<title>Video</title>',
  mapTiles: { url: `data:image/svg+xml,${encodeURIComponent(ground)}`, attribution: 'Tarvel' },
};
