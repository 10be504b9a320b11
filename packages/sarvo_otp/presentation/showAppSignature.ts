import { deviceData } from 'kub_platform';
import type { SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { showNotice } from 'sarvo_ui';
import { L10nSarvoOtp } from '../l10n/L10nSarvoOtp.ts';

/** For testers: what a text message has to end with, so that Android hands its code to the app. */
export async function showAppSignature(navigator: SarvoNavigator): Promise<void> {
  const signature = (await deviceData?.getAppSignature()) || 'Unknown';
  await Messages.ready();
  await showNotice(navigator, {
    title: signature,
    text: `(${signature.toUpperCase()})`,
    button: L10nSarvoOtp.okGotIt,
  });
}
