/*
 * Draws the ways to prove an account, with the consent and the continue button below them. The
 * chosen mode belongs to the parent and comes back as a prop after onModeChosen, while the consent
 * is state of this view. Only when both are there does the button get a handler, which passes the
 * mode to onContinue.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  FooterButton,
  MainHeading,
  SarvoIcon,
  SingleSelectableContainer,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { DocumentConsent } from 'tiro_content/consent';
import { type BankValidationMode, validationModes } from '../domain/BankAnalysis.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';

interface BankValidationViewProps {
  /**
   * Undefined until the customer has chosen, so no option is marked at first.
   */
  readonly mode: BankValidationMode | undefined;
  /**
   * Shown on the continue button alone; the modes and the consent can still be changed meanwhile.
   */
  readonly isLoading: boolean;
  readonly onModeChosen: (mode: BankValidationMode) => void;
  /**
   * Gets the mode as an argument, so the parent does not have to deal with an undefined one.
   */
  readonly onContinue: (mode: BankValidationMode) => void;
}

/**
 * Holds keys of the messages and not the texts themselves, because the language is known only
 * inside the component. As constants the keys keep their literal types, without which l10n[title]
 * would not pass the type check.
 */
const modeTexts = {
  netbankingFetch: {
    icon: 'earth_outline',
    title: 'verifyViaInternetBanking',
    note: 'securlyAccessText',
  },
  statement: { icon: 'documents_outline', title: 'uploadPdfStatements', note: 'uploadLastSixMonthPdf' },
} as const;

export function BankValidationView({ mode, isLoading, onModeChosen, onContinue }: BankValidationViewProps) {
  const l10n = useL10n(L10nTiroBankValidation);
  const { info } = useColorTheme();
  // Starts as not agreed whenever the view is mounted, so an earlier consent is not carried over.
  // Choosing another mode leaves it as it is.
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <SarvoScaffold
      testID="__page_bankVerificationId__"
      appBar={<SarvoAppBar title={l10n.bankValidation} leading="close" />}
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading title={l10n.howToProveAccount} subtitle={l10n.provideSalaryAccountDetails} />
              <View role="radiogroup" aria-label={l10n.howToProveAccount} style={styles.modes}>
                {validationModes.map((value) => {
                  // Every mode in validationModes needs an entry in modeTexts: this line takes the
                  // icon and both text keys from it, and would fail on a mode that has none.
                  const { icon, title, note } = modeTexts[value];
                  return (
                    <SingleSelectableContainer
                      key={value}
                      showRadio={false}
                      value={value}
                      groupValue={mode}
                      onChanged={onModeChosen}
                      leading={<SarvoIcon name={icon} color={info} />}
                      title={l10n[title]}
                      subtitle={l10n[note]}
                      testID={`__validationMode_${value}__`}
                    />
                  );
                })}
              </View>
            </>
          }
          footer={
            <>
              <DocumentConsent
                isAgreed={isAgreed}
                onAgreed={setIsAgreed}
                pieces={[
                  `${l10n.agreeToCheck} `,
                  { text: l10n.bankAccountVerification, type: 'bankVerificationConsent' },
                  ', ',
                  { text: l10n.rbiDesclaimer.trim(), type: 'rbiDisclaimer' },
                ]}
                testID="__consentToCheck__"
              />
              <FooterButton
                text={l10n.bankValidationContinue}
                onPressed={isAgreed && mode ? () => onContinue(mode) : undefined}
                isLoading={isLoading}
                testID="__bankValidationContinueButton__"
              />
            </>
          }
        />
      }
    />
  );
}

/**
 * The gap falls only between the options, so the first and the last need no style of their own.
 */
const styles = StyleSheet.create({
  modes: { gap: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
