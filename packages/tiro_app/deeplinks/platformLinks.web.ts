import { NEVER } from 'rxjs';
import type { IPlatformLinks } from './IPlatformLinks.ts';

export const platformLinks: IPlatformLinks = {
  async getInitialLink() {
    const { pathname, search, href } = window.location;
    if (pathname === '/' && search === '') return undefined;
    // Loading the page again is to open the app, not the link once more.
    window.history.replaceState(window.history.state, '', '/');
    return href;
  },
  received: NEVER,
};
