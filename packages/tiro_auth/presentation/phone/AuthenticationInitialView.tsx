/*
 * Draws the first screen of signing in: logo, welcome, phone number, confirm button and terms. It
 * keeps no state itself; the number comes from the state and each change goes back through
 * onChanged. The confirm button and the keyboard's completion share one callback, so both are off
 * while the number can't be right.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { PhoneWithVerificationState } from '../../application/phone/PhoneWithVerificationBloc.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { AuthAgreeWithTerms } from '../widgets/AuthAgreeWithTerms.tsx';
import { PhoneInput } from '../widgets/PhoneInput.tsx';
import { TapCounter } from '../widgets/TapCounter.tsx';
import { TarvelLogoSmall } from '../widgets/TarvelLogoSmall.tsx';
import { WelcomeHeading } from '../widgets/WelcomeHeading.tsx';
import { WelcomeIllustration } from '../widgets/WelcomeIllustration.tsx';
import { usePhoneError } from './usePhoneError.ts';

interface AuthenticationInitialViewProps {
  /**
   * Without the response, which is not for drawing; that also makes its type irrelevant, hence
   * unknown.
   */
  readonly state: Omit<PhoneWithVerificationState<unknown>, 'response'>;
  readonly onChanged: (phoneNumber: string) => void;
  /** None while the number can't be right. */
  readonly onConfirm: (() => void) | undefined;
  /**
   * Not called for a single tap: TapCounter wants 5 taps within its window of 5000 first.
   */
  readonly onLogoTapped: () => void;
}

/**
 * The rest gathers the callbacks, so they read as on.onChanged or on.onConfirm below.
 */
export function AuthenticationInitialView({ state, ...on }: AuthenticationInitialViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  const errorText = usePhoneError(state);
  // While loading, the number can't be edited, so what stands in the field stays what was posted.
  const { isLoading } = state;
  return (
    <SarvoScaffold
      testID="__authenticationInitialScaffold__"
      appBar={<SarvoAppBar />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.column}>
              <View style={styles.logo}>
                <TapCounter taps={5} window={5000} onCounted={on.onLogoTapped}>
                  <TarvelLogoSmall />
                </TapCounter>
              </View>
              <WelcomeIllustration />
              <WelcomeHeading />
              <View role="form" style={styles.form}>
                <View style={styles.field}>
                  <PhoneInput
                    value={state.phoneNumber}
                    enabled={!isLoading}
                    errorText={errorText}
                    scrollPadding={90}
                    onChanged={on.onChanged}
                    onEditingComplete={on.onConfirm}
                  />
                </View>
                <PrimaryButton
                  text={l10n.confirmButtonText}
                  onPressed={on.onConfirm}
                  isLoading={isLoading}
                  testID="__confirmPhoneButton__"
                />
              </View>
              <AuthAgreeWithTerms />
            </View>
          }
        />
      }
    />
  );
}

/**
 * The column grows to fill the screen but may get longer than it. Its side padding of spacing.m
 * and the field's margin of -spacing.m add up to 0, so the phone input reaches the column's outer
 * edges and its own margin lines it up with the rest. Changing one of the two means changing the
 * other.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingHorizontal: spacing.m, paddingBottom: spacing.m, gap: spacing.m },
  logo: { alignItems: 'center' },
  form: { gap: spacing.m },
  // It brings its own side margin.
  field: { marginHorizontal: -spacing.m },
});
