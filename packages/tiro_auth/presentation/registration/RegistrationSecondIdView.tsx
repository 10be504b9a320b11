/*
 * Lays out the form for a date of birth, with the terms and the confirm button in a footer that
 * sticks. It holds no state: the date comes from the bloc's state, a new one leaves through
 * onChanged, and the state that follows draws it. The status drives both the input and the button,
 * so they lock and unlock together.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, PrimaryButton, spacing, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { Temporal } from 'temporal-polyfill';
import type { RegistrationSecondIdState } from '../../application/registration/RegistrationSecondIdBloc.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { AuthAgreeWithTerms } from '../widgets/AuthAgreeWithTerms.tsx';
import { DateOfBirthInput } from '../widgets/DateOfBirthInput.tsx';
import { MascotSmile } from '../widgets/Mascot.tsx';

interface RegistrationSecondIdViewProps {
  /**
   * The outcome is left out because the view draws nothing from it; dialogs and navigation belong
   * to the screen that owns the bloc.
   */
  readonly state: Omit<RegistrationSecondIdState, 'failureOrSuccess'>;
  readonly onChanged: (dateOfBirth: Temporal.PlainDate) => void;
  /**
   * Called without the date. The receiver must already hold the one that onChanged reported last.
   */
  readonly onConfirm: () => void;
}

/**
 * The button gets its handler through state.dateOfBirth && onConfirm. With no date yet that yields
 * undefined, so a press has nothing to call; a PlainDate is an object and therefore truthy, so any
 * chosen date lets onConfirm through.
 */
export function RegistrationSecondIdView({ state, onChanged, onConfirm }: RegistrationSecondIdViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  // Covers just the isLoading status. In every other status the date can be edited, so a customer
  // can correct it after a failure.
  const isLoading = state.status === 'isLoading';
  return (
    <SarvoScaffold
      testID="__secondsIdNonVindarSetScreen__"
      appBar={<SarvoAppBar title={l10n.secondIdSetTitle} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <View style={styles.mascot}>
                <MascotSmile />
              </View>
              <MainHeading
                title={l10n.secondIdSetHeadingTitle}
                subtitle={l10n.secondIdSetHeadingSubtitle}
                centerAlign
              />
              <DateOfBirthInput value={state.dateOfBirth} enabled={!isLoading} onChanged={onChanged} />
            </>
          }
          footer={
            <>
              <View style={styles.terms}>
                <AuthAgreeWithTerms />
              </View>
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    testID="__2ndIdNonVindarSetConfirmButton__"
                    text={l10n.secondIdVerificationConfirmButton}
                    onPressed={state.dateOfBirth && onConfirm}
                    isLoading={isLoading}
                  />
                }
              />
            </>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  mascot: { paddingTop: spacing.l },
  terms: { paddingHorizontal: spacing.m, paddingTop: spacing.s },
});
