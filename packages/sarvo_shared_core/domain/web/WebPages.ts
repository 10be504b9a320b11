import { token } from 'sarvo_core';

/** What the app knows of the pages that it shows, and of what it puts on its own. */
export interface WebPages {
  /** The lender's own hosts; each stands for its subdomains too. Their pages may use the camera. */
  readonly ownHosts: readonly string[];
  /** Beginnings of other addresses whose pages are shown like the lender's own: its forms, for example. */
  readonly familiarPages: readonly string[];
  /** Beginnings of the addresses where customers apply for something: the next one must not go on with it. */
  readonly applications: readonly string[];
  readonly privacyNotice: string;
  /** The lender's web site. Texts may name its documents by their path alone. */
  readonly site: string;
  /** Plays the video whose id is put after it. */
  readonly videoPlayer: string;
  /** Pictures that make up the browser's map, with "{z}", "{x}" and "{y}" in their address, and whose they are. */
  readonly mapTiles: { readonly url: string; readonly attribution: string };
}
export const WebPages = token<WebPages>('WebPages');

/** Compares whole hosts: a name that only occurs somewhere in the address proves nothing. */
export function isOnHost(url: URL, hosts: readonly string[]): boolean {
  return hosts.some((host) => url.hostname === host || url.hostname.endsWith(`.${host}`));
}
