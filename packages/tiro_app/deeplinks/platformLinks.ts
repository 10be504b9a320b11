import { Linking } from 'react-native';
import { concatMap, defer, filter, merge, Observable } from 'rxjs';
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
  ),
};
