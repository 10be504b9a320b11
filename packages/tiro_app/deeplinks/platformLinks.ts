import { Linking } from 'react-native';
import {
  concatMap,
  defer,
  distinctUntilChanged,
  filter,
  map,
  merge,
  Observable,
  startWith,
  timestamp,
} from 'rxjs';
import { SarvoCore } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';

/** The links that the phone opens the app with, at its start and while it runs. */
export const platformLinks: Observable<string> = merge(
  new Observable<string>((subscriber) => {
    const subscription = Linking.addEventListener('url', ({ url }) => subscriber.next(url));
    return () => subscription.remove();
  }),
  defer(() => SarvoCore.I.windowOpenedAnew).pipe(
    startWith(undefined),
    concatMap(() => Linking.getInitialURL().catch(logProblem)),
    filter((link) => typeof link === 'string'),
  ),
).pipe(
  // The window names the link also where the app's code, still running, has just heard of it.
  timestamp(),
  distinctUntilChanged((one, next) => one.value === next.value && next.timestamp - one.timestamp < 5000),
  map(({ value }) => value),
);

/** The app starts without the link. */
function logProblem(error: unknown): undefined {
  SarvoCore.I.di.get(Logger).e('The link that started the app cannot be read', error);
}
