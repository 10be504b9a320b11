import { takeLinks } from 'kub_platform/waitingTab';
import { Observable, share } from 'rxjs';
import type { IPlatformLinks } from './IPlatformLinks.ts';

export const platformLinks: IPlatformLinks = {
  async getInitialLink() {
    const { pathname, search, href } = window.location;
    if (pathname === '/' && search === '') return undefined;
    // Loading the page again is to open the app, not the link once more.
    window.history.replaceState(window.history.state, '', '/');
    return href;
  },
  // Shared: whoever asks for links is told of the same ones.
  received: new Observable<string>((subscriber) => takeLinks((link) => subscriber.next(link))).pipe(share()),
};
