import { Linking } from 'react-native';
import { appLinks } from './appLinks.ts';
import type { IUrlLauncher } from './IUrlLauncher.ts';

export const urlLauncher: IUrlLauncher = {
  canLaunch: (url) => Linking.canOpenURL(url.href),
  // Phones name other apps only to those that declare them, so `canLaunch` says nothing about wallets and calls.
  async launch(url) {
    for (const link of appLinks(url.href)) {
      const isOpen = await Linking.openURL(link).then(
        () => true,
        () => false,
      );
      if (isOpen) return true;
    }
    return false;
  },
};
