/*
 * Draws the consent from the state it is given and reports taps through callbacks, so it can be
 * shown without a bloc. While the customer is asked or the answer is saved, the notice stands
 * above a footer with the checkbox and the buttons; in other steps the retry container has no
 * content to show. The checkbox keeps no state of its own: a tap reports the opposite value, and
 * the box changes once a new state comes down.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  CheckboxMark,
  PrimaryButton,
  SarvoText,
  spacing,
  TertiaryButton,
  ToggleArea,
  useColorTheme,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { DataScoreState } from '../../application/DataScoreBloc.ts';
import { readHtml } from '../../domain/html/readHtml.ts';
import { L10nTiroDatascore } from '../../l10n/L10nTiroDatascore.ts';
import { HtmlView } from './HtmlView.tsx';

interface LegalConsentViewProps {
  readonly state: DataScoreState;
  /**
   * Gets the value that the box is to take, not the one it has.
   */
  readonly onChecked: (isAgree: boolean) => void;
  /**
   * Handed to the button only while the box is ticked.
   */
  readonly onAgree: () => void;
  /** Only who comes from home can leave without agreeing. */
  readonly onLeave: (() => void) | undefined;
  readonly onRetry: () => void;
}

export function LegalConsentView({ state, onRetry, ...actions }: LegalConsentViewProps) {
  const l10n = useL10n(L10nTiroDatascore);
  // The step also decides on the app bar: only failed offers a way back, in line with the back
  // guard of the screen.
  const { step, consent } = state;
  // Saving counts as shown, so the text does not vanish while the answer is on its way.
  const isShown = step === 'asking' || step === 'saving';
  return (
    <SarvoScaffold
      testID="__legalConsentScaffold__"
      appBar={<SarvoAppBar title={l10n.consentTitle} leading={step === 'failed' ? 'goBack' : 'none'} />}
      body={
        <AdvancedRetryContainer
          isLoading={!isShown}
          isLoaded={isShown}
          isError={step === 'failed'}
          onRetry={onRetry}
          screenName="legal_consent"
        >
          {isShown && (
            <StickyFooterShadow
              content={
                <View style={{ padding: spacing.m }}>
                  <HtmlView nodes={readHtml(consent)} />
                </View>
              }
              footer={<Answer state={state} {...actions} />}
            />
          )}
        </AdvancedRetryContainer>
      }
    />
  );
}

function Answer({ state, onChecked, onAgree, onLeave }: Omit<LegalConsentViewProps, 'onRetry'>) {
  const l10n = useL10n(L10nTiroDatascore);
  const { white, info, grey4 } = useColorTheme();
  const { step, checkBoxIsAgree } = state;
  // While saving, the checkbox and the way back get no handler, so the answer under way can be
  // neither changed nor left through them.
  const isSaving = step === 'saving';
  // Whether onLeave is there shapes the buttons: with it, a short agree above a way back to login;
  // without it, agreeAndContinue alone.
  return (
    <View style={{ backgroundColor: white }}>
      <ToggleArea
        role="checkbox"
        isChecked={checkBoxIsAgree}
        label={l10n.checkBoxDescription}
        onPress={isSaving ? undefined : () => onChecked(!checkBoxIsAgree)}
        testID="__consentCheckbox__"
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: spacing.s,
          padding: spacing.m,
          paddingBottom: 0,
        }}
      >
        <CheckboxMark isChecked={checkBoxIsAgree} color={checkBoxIsAgree ? info : grey4} />
        <SarvoText.caption1 style={{ flex: 1 }}>{l10n.checkBoxDescription}</SarvoText.caption1>
      </ToggleArea>
      <VerticalButtonsLayout
        primaryButton={
          <PrimaryButton
            text={onLeave ? l10n.agree : l10n.agreeAndContinue}
            onPressed={checkBoxIsAgree ? onAgree : undefined}
            isLoading={isSaving}
            testID="__agreeConsent__"
          />
        }
        tertiaryButton={
          onLeave && (
            <TertiaryButton
              text={l10n.backToLogin}
              onPressed={isSaving ? undefined : onLeave}
              testID="__backToLoginConsent__"
            />
          )
        }
      />
    </View>
  );
}
