/*
 * Draws the lock screen from the bloc's state and keeps none of its own; whatever the customer
 * does leaves through the callbacks. `confirms` chooses between two forms. To unlock, the view
 * greets the customer, shows the disabled user name and offers logout and, if given, the way to a
 * new password. To confirm, it leaves these out and takes its title and button text from the
 * confirmation. Both share the password field and the footer with the biometric button and the
 * login or countdown.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  InputText,
  MainHeading,
  SarvoIconButton,
  type SarvoIconName,
  SecureInputText,
  spacing,
  TertiaryButton,
  useColorTheme,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroAuth, LoginOrCountdown, MascotSmile, MascotWave } from 'tiro_auth/parts';
import type { LockState } from '../application/LockBloc.ts';

interface LockViewProps {
  readonly state: LockState;
  /** What the customer confirms on an open app; none where they unlock it. */
  readonly confirms: string | undefined;
  /** None where the device can't unlock otherwise. */
  readonly biometricIcon: SarvoIconName | undefined;
  /** Customers know themselves by their phone number only. */
  readonly isUsernamePhone: boolean;
  readonly onPasswordChanged: (password: string) => void;
  readonly onSubmit: () => void;
  readonly onBiometric: () => void;
  readonly onSwitchUser: () => void;
  /** None where there is no way to a new password. */
  readonly onForgotten: (() => void) | undefined;
  /**
   * Goes to the footer together with `onUnblocked`: this one is for a customer who asks to be
   * unblocked, the other for a countdown that has run out.
   */
  readonly onUnblock: () => void;
  readonly onUnblocked: () => void;
}

/**
 * `on` gathers the props not named here, which are the callbacks and also `isUsernamePhone`.
 */
export function LockView({ state, confirms, biometricIcon, ...on }: LockViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  const { primary } = useColorTheme();
  const { isLoading, password, nickname, maskedUsername, timeToBlockAccount } = state;
  // Only `undefined` means unlocking; an empty text would still be a confirmation.
  const isConfirmation = confirms !== undefined;
  // Without a nickname the greeting has to do without a name.
  const welcome = nickname === '' ? l10n.hiThere : l10n.welcomeBack(nickname);
  // A block outweighs the text: with `'abc'` typed and a time of 5000 set, there is still no
  // submit. Loading isn't considered here; the footer is told of it separately.
  const canSubmit = password !== '' && timeToBlockAccount === undefined;
  // The keyboard's Enter and the button get this same value. If only the button were withheld,
  // Enter would still send a password during a block.
  const onSubmit = canSubmit ? on.onSubmit : undefined;
  // Placed in the app bar only where the app is locked, since there the bar has no leading button
  // and logout is the one way out.
  const switchUser = <TertiaryButton text={l10n.logout} onPressed={on.onSwitchUser} />;
  return (
    <SarvoScaffold
      testID="__lockPageV2__"
      appBar={
        isConfirmation ? (
          <SarvoAppBar title={l10n.confirmUserDisablingEnterPassword} />
        ) : (
          <SarvoAppBar leading="none" actions={[switchUser]} />
        )
      }
      body={
        <StickyFooterShadow
          content={
            <View style={styles.column}>
              {isConfirmation ? <MascotSmile /> : <MascotWave />}
              <MainHeading title={isConfirmation ? l10n.loginPasswordHeading : welcome} centerAlign />
              {/* Password managers look for a form. */}
              <View role="form">
                {!isConfirmation && (
                  <InputText
                    label={on.isUsernamePhone ? l10n.primaryPhoneNumber : l10n.username}
                    initValue={maskedUsername}
                    enabled={false}
                    autofillHints={['username']}
                  />
                )}
                <SecureInputText
                  label={l10n.password}
                  initialValue={password}
                  onChanged={on.onPasswordChanged}
                  onFieldSubmitted={onSubmit}
                  testID="__vnLockScreenPswdInput__"
                />
              </View>
              {!isConfirmation && on.onForgotten && (
                <View style={styles.forgotten}>
                  <TertiaryButton
                    text={l10n.forgotYourPassword}
                    onPressed={isLoading ? undefined : on.onForgotten}
                    testID="__forgotPasswordButton__"
                  />
                </View>
              )}
            </View>
          }
          footer={
            <View style={styles.footer}>
              {biometricIcon && (
                <SarvoIconButton
                  icon={biometricIcon}
                  iconSize={32}
                  color={primary}
                  label={confirms ?? l10n.enableBiometricReason}
                  onPressed={on.onBiometric}
                />
              )}
              <LoginOrCountdown
                text={isConfirmation ? l10n.continueString : l10n.login}
                onPressed={onSubmit}
                isLoading={isLoading}
                testID="__vnLockScreenLoginButton__"
                timeToBlock={timeToBlockAccount}
                onFinished={on.onUnblocked}
                onUnblock={on.onUnblock}
              />
            </View>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  column: { paddingTop: spacing.l },
  forgotten: { alignItems: 'center' },
  footer: { alignItems: 'center', gap: 12, padding: spacing.m },
});
