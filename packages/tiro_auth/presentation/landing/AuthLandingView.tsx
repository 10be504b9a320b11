import '../widgets/pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { LinkButton, SecureInputText, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { AuthLandingState } from '../../application/signIn/AuthLandingBloc.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { LoginOrCountdown } from '../widgets/LoginOrCountdown.tsx';
import { TarvelLogoSmall } from '../widgets/TarvelLogoSmall.tsx';
import { UsernameInput } from '../widgets/UsernameInput.tsx';
import { WelcomeHeading } from '../widgets/WelcomeHeading.tsx';
import { WelcomeIllustration } from '../widgets/WelcomeIllustration.tsx';

interface AuthLandingViewProps {
  readonly state: AuthLandingState;
  /** None without a way back. */
  readonly onGoBack: (() => void) | undefined;
  readonly onUsernameChanged: (username: string) => void;
  readonly onPasswordChanged: (password: string) => void;
  readonly onLogin: () => void;
  readonly onUnblocked: () => void;
  readonly onUnblock: () => void;
  readonly onContinueAsGuest: () => void;
  readonly onCreateAccount: () => void;
  readonly onForgotten: () => void;
}

export function AuthLandingView({ state, onGoBack, ...on }: AuthLandingViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  const { grey6 } = useColorTheme();
  const { isLoading, username, password, timeToBlockAccount } = state;
  const unlessLoading = (onPressed: () => void) => (isLoading ? undefined : onPressed);
  const canSubmit = username !== '' && password !== '' && timeToBlockAccount === undefined;
  const onSubmit = canSubmit ? on.onLogin : undefined;
  return (
    <SarvoScaffold
      testID="__authLandingVnScaffold__"
      appBar={<SarvoAppBar leading={onGoBack ? 'goBack' : 'none'} onGoBack={onGoBack} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.column}>
              <TarvelLogoSmall />
              <WelcomeIllustration />
              <WelcomeHeading />
              {/* Password managers look for a form. */}
              <View role="form" style={styles.form}>
                <UsernameInput
                  value={username}
                  enabled={!isLoading}
                  onChanged={on.onUsernameChanged}
                  testID="__authUsernameInput__"
                />
                <SecureInputText
                  label={l10n.password}
                  initialValue={password}
                  onChanged={on.onPasswordChanged}
                  onFieldSubmitted={onSubmit}
                  testID="__authPasswordInput__"
                />
                <View style={styles.button}>
                  <LoginOrCountdown
                    text={l10n.login}
                    onPressed={onSubmit}
                    isLoading={isLoading}
                    testID="__loginButton__"
                    timeToBlock={timeToBlockAccount}
                    onFinished={on.onUnblocked}
                    onUnblock={on.onUnblock}
                  />
                </View>
              </View>
              <View style={styles.others}>
                <View style={styles.other}>
                  <TertiaryButton
                    text={l10n.continueAsGuestButtonText}
                    onPressed={username === '' ? unlessLoading(on.onContinueAsGuest) : undefined}
                    padding={narrow}
                    testID="__continueAsGuestButton__"
                  />
                </View>
                <View style={[styles.divider, { backgroundColor: grey6 }]} />
                <View style={styles.other}>
                  <TertiaryButton
                    text={l10n.authCreateAccountButton}
                    onPressed={unlessLoading(on.onCreateAccount)}
                    padding={narrow}
                    testID="__createAccountButton__"
                  />
                </View>
              </View>
              <LinkButton
                text={l10n.forgotUsernameOrPassword}
                onPressed={unlessLoading(on.onForgotten)}
                testID="__forgotUsernameOrPassword__"
              />
            </View>
          }
        />
      }
    />
  );
}

/** Both buttons stand beside each other on the narrowest phones too. */
const narrow = { paddingHorizontal: spacing.s };

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'stretch', paddingBottom: spacing.m },
  form: { paddingTop: spacing.m },
  button: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingTop: spacing.s,
  },
  other: { flexShrink: 1 },
  divider: { width: 1, height: 16 },
});
