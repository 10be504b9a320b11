/*
 * Draws the password form from a state and callbacks and keeps nothing itself. Typing leaves
 * through onPasswordChanged and comes back as the state's password, which decides together with
 * the block time whether the form can be submitted. The keyboard and the login button share that
 * one decision. The footer also gets the block time and the two callbacks that deal with a blocked
 * account.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SecureInputText, spacing, TertiaryButton } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { PasswordState } from '../../application/signIn/PasswordBloc.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { KnownUsername } from '../widgets/KnownUsername';
import { LoginOrCountdown } from '../widgets/LoginOrCountdown.tsx';

interface PasswordViewProps {
  /**
   * The answer is left out because PasswordScreen's listener deals with it. The type of its value
   * doesn't matter here, hence unknown.
   */
  readonly state: Omit<PasswordState<unknown>, 'failureOrSuccess'>;
  readonly username: string | undefined;
  readonly upperContent: ReactNode;
  readonly title: string | undefined;
  readonly onPasswordChanged: (password: string) => void;
  readonly onLogin: () => void;
  /**
   * Runs when the countdown has finished, and PasswordScreen then refreshes the bloc. It is easily
   * mixed up with onUnblock.
   */
  readonly onUnblocked: () => void;
  /**
   * The customer's own wish to unblock the account, which PasswordScreen answers by opening
   * another screen.
   */
  readonly onUnblock: () => void;
  /** None where a password can't be recovered. */
  readonly onForgotten: (() => void) | undefined;
}

export function PasswordView({
  state,
  username,
  upperContent,
  title,
  onForgotten,
  ...on
}: PasswordViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  const { isLoading, password, timeToBlockAccount } = state;
  // Any block time bars submitting, even zero, since the comparison is with undefined. Only a
  // refreshed state without it opens the form again.
  const canSubmit = password !== '' && timeToBlockAccount === undefined;
  // Undefined in place of a callback is how both the field and the button learn that there is
  // nothing to submit.
  const onSubmit = canSubmit ? on.onLogin : undefined;
  return (
    <SarvoScaffold
      testID="__passwordScreen__"
      appBar={<SarvoAppBar title={title} />}
      body={
        <View role="form" style={styles.form}>
          <StickyFooterShadow
            content={
              <>
                {upperContent}
                <KnownUsername username={username} />
                <SecureInputText
                  label={l10n.password}
                  initialValue={password}
                  onChanged={on.onPasswordChanged}
                  onFieldSubmitted={onSubmit}
                  testID="__passwordScreenPasswordInput__"
                />
                {onForgotten && (
                  <View style={styles.forgotten}>
                    <TertiaryButton
                      text={l10n.forgotYourPassword}
                      onPressed={isLoading ? undefined : onForgotten}
                      testID="__forgotPasswordButton__"
                    />
                  </View>
                )}
              </>
            }
            footer={
              <View style={styles.footer}>
                <LoginOrCountdown
                  text={l10n.login}
                  onPressed={onSubmit}
                  isLoading={isLoading}
                  testID="__passwordScreenLoginButton__"
                  timeToBlock={timeToBlockAccount}
                  onFinished={on.onUnblocked}
                  onUnblock={on.onUnblock}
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
 * The form fills the body's height, which gives the sticky footer a bottom edge to stand on.
 */
const styles = StyleSheet.create({
  form: { flex: 1 },
  forgotten: { alignItems: 'center', paddingTop: spacing.s },
  footer: { padding: spacing.m },
});
