/*
 * Draws the form for changing a password and decides when it may be confirmed. It keeps no state:
 * the texts, the lock and the loading flag come in as props, and each edit goes out through a
 * callback, to return as a prop on the next render. The new password and its repetition are judged
 * by checkNewPassword, under the same rules that NewPasswordFields gets. The footer's button has a
 * handler once that check passes and the current password is filled in.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, SecureInputText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { TiroIdentityConfiguration } from 'tiro_config';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { checkNewPassword, NewPasswordFields } from '../setPassword/NewPasswordFields.tsx';
import { LoginOrCountdown } from '../widgets/LoginOrCountdown.tsx';
import { MascotWave } from '../widgets/Mascot.tsx';

interface ChangePasswordViewProps {
  readonly canGoBack: boolean;
  /**
   * Goes both to the check behind the button and to the fields. Different rules in the two places
   * could leave the button off without the fields saying why.
   */
  readonly rules: TiroIdentityConfiguration;
  /**
   * Tested here for being filled in and nothing else; whether it is right is known after the order
   * has been sent.
   */
  readonly currentPassword: string;
  readonly password: string;
  readonly repeatedPassword: string;
  readonly onCurrentPasswordChanged: (password: string) => void;
  readonly onPasswordChanged: (password: string) => void;
  readonly onRepeatedPasswordChanged: (password: string) => void;
  readonly isLoading: boolean;
  /**
   * Handed to the button when the form is complete, so the owner need not check for empty or
   * differing passwords again.
   */
  readonly onConfirm: () => void;
  /** For how many milliseconds the account is locked. */
  readonly timeToBlock: number | undefined;
  /**
   * The owner has to clear timeToBlock here, as this view cannot end the lock itself.
   */
  readonly onUnblocked: () => void;
  readonly onUnblock: () => void;
}

export function ChangePasswordView({ canGoBack, currentPassword, ...props }: ChangePasswordViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  // Runs on each render, so the result always belongs to the texts shown and needs no state of its
  // own.
  const { isComplete } = checkNewPassword(props.password, props.repeatedPassword, props.rules);
  // With an empty current password the button gets undefined as its handler, even if the new one
  // is complete. The new password is not compared with the current one here; the screen has a
  // dialog for a refusal on that ground.
  const canConfirm = currentPassword !== '' && isComplete;
  return (
    <SarvoScaffold
      testID="__ChangePasswordSetPasswordScreenVn__"
      appBar={<SarvoAppBar title={l10n.pinPassReset} leading={canGoBack ? 'goBack' : 'none'} />}
      body={
        <View role="form" style={styles.form}>
          <StickyFooterShadow
            content={
              <View style={styles.content}>
                <MascotWave />
                <MainHeading
                  title={l10n.pinPassRecoverySetPassHeadingTitle}
                  subtitle={l10n.pinPassRecoverySetPassHeadingSubtitle}
                  centerAlign
                />
                <View style={styles.current}>
                  <SecureInputText
                    testID="__currentPasswordInput__"
                    label={l10n.currentPinPassLabel}
                    initialValue={currentPassword}
                    textInputAction="next"
                    onChanged={props.onCurrentPasswordChanged}
                  />
                </View>
                <NewPasswordFields
                  names={[
                    { label: l10n.newPinPassLabel, testID: '__newPasswordInput__' },
                    { label: l10n.newReenterPinPassLabel, testID: '__newPasswordRepeatInput__' },
                  ]}
                  rules={props.rules}
                  password={props.password}
                  repeatedPassword={props.repeatedPassword}
                  onPasswordChanged={props.onPasswordChanged}
                  onRepeatedPasswordChanged={props.onRepeatedPasswordChanged}
                />
              </View>
            }
            footer={
              <View style={styles.footer}>
                <LoginOrCountdown
                  countdownTestID="__countdownResend__"
                  testID="__confirmResetPinPassword__"
                  text={l10n.confirm}
                  onPressed={canConfirm ? props.onConfirm : undefined}
                  isLoading={props.isLoading}
                  timeToBlock={props.timeToBlock}
                  onFinished={props.onUnblocked}
                  onUnblock={props.onUnblock}
                />
              </View>
            }
          />
        </View>
      }
    />
  );
}

/**
 * The form takes the full height of the scaffold's body, which gives the sticky footer its room.
 */
const styles = StyleSheet.create({
  form: { flex: 1 },
  content: { paddingTop: spacing.l },
  current: { paddingBottom: spacing.m },
  footer: { padding: spacing.m },
});
