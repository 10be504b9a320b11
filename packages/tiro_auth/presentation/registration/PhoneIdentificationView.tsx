/*
 * Draws the step in which someone types a phone number and confirms it. The view keeps no state of
 * its own: the number, the error and the loading flag come in through the state, and each edit
 * goes out through onChanged. The confirm callback serves both the keyboard and the footer button,
 * so either route obeys the same condition.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { PhoneWithVerificationState } from '../../application/phone/PhoneWithVerificationBloc.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { usePhoneError } from '../phone/usePhoneError.ts';
import { MascotSmile } from '../widgets/Mascot.tsx';
import { PhoneInput } from '../widgets/PhoneInput.tsx';

interface PhoneIdentificationViewProps {
  /**
   * The response is left out and its type is unknown, so the view fits a phone bloc whatever its
   * request answers with. The caller has to act on the response itself.
   */
  readonly state: Omit<PhoneWithVerificationState<unknown>, 'response'>;
  readonly onChanged: (phoneNumber: string) => void;
  /** None while the number can't be right. */
  readonly onConfirm: (() => void) | undefined;
}

export function PhoneIdentificationView({ state, onChanged, onConfirm }: PhoneIdentificationViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  const errorText = usePhoneError(state);
  // While a request runs, the input is disabled and the button shows progress, so the number on
  // screen stays the one that was sent.
  const { isLoading } = state;
  return (
    <SarvoScaffold
      testID="__authLandingScaffold__"
      appBar={<SarvoAppBar title={l10n.phoneNumberScreenTitle} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <View style={styles.mascot}>
                <MascotSmile />
              </View>
              <MainHeading title={l10n.enterPhoneNote} centerAlign />
              <PhoneInput
                value={state.phoneNumber}
                enabled={!isLoading}
                errorText={errorText}
                onChanged={onChanged}
                onEditingComplete={onConfirm}
              />
            </>
          }
          footer={
            <FooterButton
              testID="__confirmPhoneButton__"
              text={l10n.confirmButtonText}
              onPressed={onConfirm}
              isLoading={isLoading}
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  mascot: { paddingTop: spacing.l },
});
