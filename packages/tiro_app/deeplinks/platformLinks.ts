import { Linking } from 'react-native';
import { concatMap, defer, distinctUntilChanged, filter, map, merge, Observable, timestamp } from 'rxjs';
import { SarvoCore } from 'sarvo_core';
import type { IPlatformLinks } from './IPlatformLinks.ts';

const getInitialLink = async () => (await Linking.getInitialURL()) ?? undefined;

export const platformLinks: IPlatformLinks = {
  getInitialLink,
  received: merge(
    new Observable<string>((subscriber) => {
      const subscription = Linking.addEventListener('url', ({ url }) => subscriber.next(url));
      return () => subscription.remove();
    }),
    defer(() => SarvoCore.I.windowOpenedAnew).pipe(
      concatMap(getInitialLink),
      filter((link) => link !== undefined),
    ),
  ).pipe(
    // The window names the link also where the app's code, still running, has just heard of it.
    timestamp(),
    distinctUntilChanged((one, next) => one.value === next.value && next.timestamp - one.timestamp < 5000),
    map(({ value }) => value),
  ),
};
