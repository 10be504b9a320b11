import { takeLinks } from 'kub_platform/waitingTab';
import { Observable } from 'rxjs';

/** The address that the app was opened with, and those of tabs that leave theirs to this one. */
export const platformLinks = new Observable<string>((subscriber) => {
  const { pathname, search, href } = window.location;
  if (pathname !== '/' || search !== '') {
    // Loading the page again is to open the app, not the link once more.
    window.history.replaceState(window.history.state, '', '/');
    subscriber.next(href);
  }
  return takeLinks((link) => subscriber.next(link));
});
