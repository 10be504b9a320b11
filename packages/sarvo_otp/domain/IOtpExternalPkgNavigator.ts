import { type SarvoNavigator, token } from 'sarvo_core';

/** Screens of packages that this one does not know. */
export interface IOtpExternalPkgNavigator {
  /** Takes the place of the screen on top. */
  toContactUsScreen(navigator: SarvoNavigator): void;
}
export const IOtpExternalPkgNavigator = token<IOtpExternalPkgNavigator>('IOtpExternalPkgNavigator');
