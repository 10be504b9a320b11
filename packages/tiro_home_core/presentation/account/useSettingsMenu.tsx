/*
 * Builds the rows of the settings screen from the customer's state, the locales, the platform and
 * feature flags. `menuItems` first drops the rows that don't apply; the row for deleting the user
 * is then added separately, so that a divider can go below whichever row turned out to be the
 * last. The biometric row is the one with a state of its own, which `useBiometricUnlock` keeps.
 */
import { Linking, Platform } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LocalizationBlocToken } from 'sarvo_localizations';
import { SlideToggle } from 'sarvo_ui';
import type { ListMenuItem } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { PersonalScreens } from 'tiro_personal_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { AccountMenuState } from '../../application/account/AccountMenuBloc.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { useFlags } from '../useFlags.ts';
import { menuItems } from './menuItems.tsx';
import { useBiometricUnlock } from './useBiometricUnlock.ts';

const flags = {
  deleteUser: 'us_56822_disable_user',
  changePassword: 'us_6861_change_password',
  communication: 'us_23724_pref_com',
  newLanguages: 'us_80760_language_selection',
  biometrics: 'f_24380_biometric_unlock',
  permissions: 'us_89193_enable_permissions',
} as const;

/** The rows of the settings, for this customer. */
export function useSettingsMenu(state: AccountMenuState): readonly ListMenuItem[] {
  const { navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroHome);
  const { supportedLocales, insiderLocales } = useBloc(useDependency(LocalizationBlocToken));
  const tracking = useDependency(TiroTrackingServiceToken);
  // Called even when the biometric row is hidden, as a hook can't depend on a flag. The stored
  // setting is therefore read whenever this menu is mounted.
  const biometrics = useBiometricUnlock();
  const isOn = useFlags(Object.values(flags));

  const { isAnonymous, isInsider, isClient, supportsBiometrics } = state;
  // One supported locale and one insider locale make 2 for an insider, who gets the language row,
  // but 1 for others, who don't.
  const localeCount = supportedLocales.length + (isInsider ? insiderLocales.length : 0);
  const track = (label: string) => tracking.trackClickEvent({ category: 'user_action_details', label });
  const rows = menuItems([
    {
      testID: '__changePasswordRow__',
      title: l10n.menuSettingsChangePasswordPin,
      icon: 'lock_closed_outline',
      isShown: isOn(flags.changePassword) && !isAnonymous,
      onTap: () => {
        track('change_password');
        void navigator.pushTyped(Screens.ChangePasswordSetPasswordScreen, { arguments: { canGoBack: true } });
      },
    },
    {
      testID: '__selectLanguageRow__',
      title: l10n.menuSettingsChangeLanguage,
      icon: 'earth_outline',
      isShown: localeCount >= 2,
      // The flag is asked at the moment of the tap and picks the screen; the row itself looks the
      // same either way.
      onTap: () => {
        track('select_language');
        const { ChangeLanguageScreen, LangaugeSelectionScreen } = PersonalScreens;
        void navigator.pushTyped(isOn(flags.newLanguages) ? LangaugeSelectionScreen : ChangeLanguageScreen);
      },
    },
    {
      testID: '__preferredCommunicationRow__',
      title: l10n.menuSettingsPreferredCommunication,
      icon: 'mail_open_outline',
      isShown: isOn(flags.communication) && isClient,
      onTap: () => void navigator.pushTyped(PersonalScreens.PreferredCommunicationScreen),
    },
    {
      title: l10n.menuSettingsBiometric,
      icon: 'lock_open_outline',
      isShown: isOn(flags.biometrics) && !isAnonymous && supportsBiometrics,
      // A tap on the row flips the current value, while the toggle hands over the value it wants.
      // Both end in the same `change`, which moves the switch at once and then reads the real
      // state again.
      onTap: () => biometrics.change(!biometrics.isOn),
      trailing: (
        <SlideToggle
          value={biometrics.isOn}
          label={l10n.menuSettingsBiometric}
          onChanged={biometrics.change}
        />
      ),
    },
    {
      testID: '__permissionsRow__',
      title: l10n.permissions,
      icon: 'shield_checkmark_outline',
      // A browser keeps them beside its address bar.
      isShown: isOn(flags.permissions) && Platform.OS !== 'web',
      onTap: () => void Linking.openSettings(),
    },
  ]);
  // The early return leaves the list without a divider, as nothing follows it.
  if (!isOn(flags.deleteUser)) return rows;
  const deleteRow = menuItems([
    {
      testID: '__disableUserRow__',
      title: l10n.menuSettingsDisableUser,
      icon: 'trash_outline',
      // Guests can get this row too, so the screen is told which kind of user it deals with.
      onTap: () =>
        void navigator.pushTyped(PersonalScreens.DisableUserScreen, { arguments: { isAnonymous } }),
    },
  ]);
  const last = rows.at(-1);
  // With password and language shown, the result is password, language with a divider, delete.
  // With no other row there is nothing to carry the divider, and the delete row stands alone. The
  // last row is copied, not changed, because the list is read-only.
  const others = last ? [...rows.slice(0, -1), { ...last, sectionDividerBelow: true }] : [];
  return [...others, ...deleteRow];
}
