import { Linking } from 'react-native';
import type { IUrlLauncher } from './IUrlLauncher.ts';

export const urlLauncher: IUrlLauncher = {
  canLaunch: (url) => Linking.canOpenURL(url.href),
  launch: (url) =>
    Linking.openURL(url.href).then(
      () => true,
      () => false,
    ),
};
