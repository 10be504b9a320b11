import { KubPlatform } from 'kub_platform';
import { SarvoSnackBar } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

/** Opens the dialler with a number, however it is written, or tells that the device can't call. */
export async function makeCall(phoneNumber: string): Promise<void> {
  const isOpen = await KubPlatform.launchUrl(`tel:${phoneNumber.replace(/[\s()-]/g, '')}`);
  if (!isOpen) SarvoSnackBar.show(L10nSarvoUiComponents.errorNotSupportedOnDevice);
}
