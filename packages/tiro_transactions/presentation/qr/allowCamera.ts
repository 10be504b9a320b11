import { IPermissionsService, KubPlatform } from 'kub_platform';
import { Linking } from 'react-native';
import type { SarvoCore } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';

/** Asks for the camera. Whoever refuses it hears why it is needed. */
export async function allowCamera({ di, navigator }: SarvoCore): Promise<boolean> {
  if ((await di.get(IPermissionsService).request('camera')) === 'granted') return true;
  const l10n = L10nTiroTransactions;
  const isIos = KubPlatform.os === 'ios';
  const { top } = navigator.stack;
  const isConfirmed = await showNotice(navigator, {
    title: l10n.qrPermissionPopupTitle,
    text: isIos ? l10n.qrPermissionGoToSettingPopup : l10n.qrPermissionOpenSettingPopup,
    button: isIos ? l10n.goToSettings : l10n.qrOkayBtn,
    buttonTestID: isIos ? '__button_permission_go_to_setting__' : '__button_permission_okay__',
  });
  if (isIos && isConfirmed) await Linking.openSettings();
  // A link may have taken the notice away, and led elsewhere.
  if (KubPlatform.os === 'android' && navigator.stack.top === top) void navigator.toMainScreen();
  return false;
}
