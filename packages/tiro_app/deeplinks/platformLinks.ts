import { Linking } from 'react-native';
import { Observable } from 'rxjs';
import type { IPlatformLinks } from './IPlatformLinks.ts';

export const platformLinks: IPlatformLinks = {
  getInitialLink: async () => (await Linking.getInitialURL()) ?? undefined,
  received: new Observable((subscriber) => {
    const subscription = Linking.addEventListener('url', ({ url }) => subscriber.next(url));
    return () => subscription.remove();
  }),
};
