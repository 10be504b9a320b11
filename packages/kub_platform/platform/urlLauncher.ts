import { Linking } from 'react-native';
import type { IUrlLauncher } from './IUrlLauncher.ts';

export const urlLauncher: IUrlLauncher = {
  canLaunch: (url) => Linking.canOpenURL(url.href),
  // Phones name other apps only to those that declare them, so `canLaunch` says nothing about wallets and calls.
  launch: (url) =>
    Linking.openURL(url.href).then(
      () => true,
      () => false,
    ),
};
