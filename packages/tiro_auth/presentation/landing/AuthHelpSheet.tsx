import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EntryHandle, type SarvoCore, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  AssetSvgImage,
  PrimaryButton,
  SelectableContainer,
  showSarvoBottomSheet,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import { AuthScreens } from '../../domain/screens.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onContactUs } from '../../navigation/journeyEnds.ts';

type AuthHelpOption = 'username' | 'password' | 'callSupport';

/** Asks what the customer forgot, and leads there. */
export function showAuthHelp(core: SarvoCore, prefilledInfo: PrefilledInfo): void {
  void showSarvoBottomSheet(core.navigator, (sheet) => (
    <AuthHelpContent sheet={sheet} prefilledInfo={prefilledInfo} />
  ));
}

interface AuthHelpContentProps {
  readonly sheet: EntryHandle;
  readonly prefilledInfo: PrefilledInfo;
}

function AuthHelpContent({ sheet: { entry }, prefilledInfo }: AuthHelpContentProps) {
  const l10n = useL10n(L10nTiroAuth);
  const { white } = useColorTheme();
  const core = useSarvoCore();
  const offersSupport = useFeatureFlag('f_30029_password_recovery_v2');
  const [selected, select] = useState<AuthHelpOption>();
  const { navigator } = core;
  const destinations = {
    username: () => void navigator.pushReplacementTyped(AuthScreens.ForgotUsernamePhoneScreen, { entry }),
    password: () =>
      void navigator.pushReplacementTyped(AuthScreens.PinPassRecoveryEntryScreen, {
        arguments: { prefilledInfo },
        entry,
      }),
    callSupport: () => onContactUs(core, entry),
  };
  const option = (name: AuthHelpOption, title: string, picture: string, testID: string) => (
    <SelectableContainer
      title={title}
      leading={<AssetSvgImage package="tiro_auth" name={picture} width={56} height={56} />}
      isSelected={selected === name}
      onTap={() => select(name)}
      testID={testID}
    />
  );
  return (
    <View style={[styles.sheet, { backgroundColor: white }]} testID="__authHelpContent__">
      {option(
        'username',
        l10n.authHelpForgotUsername,
        'assets/svg/forgot_username.svg',
        '__authHelpOptionForgotUsername__',
      )}
      {option(
        'password',
        l10n.authHelpForgotPassword,
        'assets/svg/forgot_password.svg',
        '__authHelpOptionForgotPassword__',
      )}
      {offersSupport &&
        option(
          'callSupport',
          l10n.contactTarvel,
          'assets/svg/contact_support.svg',
          '__authHelpOptionCallHotline__',
        )}
      <PrimaryButton
        text={l10n.continueString}
        onPressed={selected && destinations[selected]}
        testID="__authHelpContinueButton__"
      />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { padding: spacing.m, gap: spacing.m } });
