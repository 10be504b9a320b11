/*
 * Lays out the code page from the bloc's state and reports input through callbacks, keeping no
 * state of its own. The main choice is requiresFixedLengthCode: with a fixed length the footer's
 * primary button is the resend control, as no submit button is needed; otherwise the footer
 * submits and a smaller resend control moves under the field. Both arrangements share the heading,
 * the input field and the caller's optional tertiary button.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  type FocusNode,
  MainHeading,
  PrimaryButton,
  spacing,
  TertiaryButton,
  type TextEditingController,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { InsiderBanner, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { OtpState } from '../application/OtpState.ts';
import { L10nSarvoOtp } from '../l10n/L10nSarvoOtp.ts';
import { maskRecipient } from './maskRecipient.ts';
import { OtpInputField } from './OtpInputField.tsx';
import { ResendControl } from './ResendControl.tsx';

interface OtpViewProps {
  /**
   * Decides the layout, the allowed code lengths, whether the field accepts input and what the
   * buttons do.
   */
  readonly state: OtpState;
  /** Where the code went. */
  readonly recipient: string;
  /**
   * Owned by the screen, which writes to it when a code arrives by itself or has to be cleared.
   */
  readonly controller: TextEditingController;
  readonly focusNode: FocusNode;
  readonly customTertiaryButton: ReactElement | undefined;
  readonly onCodeChanged: (code: string) => void;
  /**
   * Reached from the submit button alone, so it goes unused for codes of fixed length.
   */
  readonly onSubmit: () => void;
  readonly onResend: () => void;
  /**
   * Called when the countdown for another code has run out.
   */
  readonly onWaited: () => void;
}

export function OtpView({ state, recipient, customTertiaryButton, ...props }: OtpViewProps) {
  const l10n = useL10n(L10nSarvoOtp);
  const { recipientType, requiresFixedLengthCode, isEnteredCodeLengthValid } = state;
  // Sending and checking both count as loading. The primary button shows it as progress, while the
  // smaller resend button loses its action instead.
  const isLoading = state.generateState === 'isLoading' || state.validateState === 'isLoading';
  // An email address is shown in full, a phone number masked: "0912345678" has ten characters, so
  // six become asterisks and "******5678" remains.
  const heading =
    recipientType === 'email'
      ? { title: l10n.otpEnterYourEmailOtp, subtitle: l10n.otpEmailPastNote(recipient) }
      : { title: l10n.otpPhoneEnterOtp, subtitle: l10n.otpPhonePastNote(maskRecipient(recipient)) };
  // Gathered once because the resend control appears in one of two places, each with its own kind
  // of button.
  const resend = { state, onResend: props.onResend, onWaited: props.onWaited };
  return (
    <InsiderBanner show={state.isInsider}>
      <SarvoScaffold
        testID="__otpScreen__"
        appBar={<SarvoAppBar />}
        body={
          <StickyFooterShadow
            content={
              <>
                <MainHeading {...heading} />
                <View style={styles.field}>
                  <OtpInputField
                    controller={props.controller}
                    focusNode={props.focusNode}
                    onChanged={props.onCodeChanged}
                    requiresFixedLengthCode={requiresFixedLengthCode}
                    length={state.codeMaxLength}
                    shortest={state.codeMinLength}
                    isEnabled={state.codeInputEnabled}
                    autofocus={state.autofocus}
                  />
                </View>
                {!requiresFixedLengthCode && (
                  <View style={styles.resend}>
                    <ResendControl
                      {...resend}
                      button={(text, onPressed) => (
                        <TertiaryButton
                          text={text}
                          onPressed={isLoading ? undefined : onPressed}
                          testID="__otpSendButton__"
                        />
                      )}
                    />
                  </View>
                )}
              </>
            }
            footer={
              <VerticalButtonsLayout
                primaryButton={
                  requiresFixedLengthCode ? (
                    <ResendControl
                      {...resend}
                      button={(text, onPressed) => (
                        <PrimaryButton
                          text={text}
                          onPressed={onPressed}
                          isLoading={isLoading}
                          testID="__otpSendButton__"
                        />
                      )}
                    />
                  ) : (
                    <PrimaryButton
                      text={l10n.otpSubmitButton}
                      onPressed={isEnteredCodeLengthValid ? props.onSubmit : undefined}
                      isLoading={isLoading}
                      testID="__otpSubmitButton__"
                    />
                  )
                }
                tertiaryButton={customTertiaryButton}
              />
            }
          />
        }
      />
    </InsiderBanner>
  );
}

const styles = StyleSheet.create({
  field: { paddingTop: spacing.s, paddingBottom: spacing.m },
  resend: { alignItems: 'center' },
});
