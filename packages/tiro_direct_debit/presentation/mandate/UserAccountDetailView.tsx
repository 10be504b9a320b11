/*
 * Draws the account, the modes to choose from and the consent, with Continue at the foot. It is
 * fully controlled: selection, consent and loading come in as props, and each tap goes out through
 * a callback. One props object is passed on whole to the two inner parts, each of which picks what
 * it needs.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  ExtendedInfoListItem,
  FooterButton,
  HeadingButton,
  SarvoIcon,
  SarvoText,
  Section,
  SectionDivider,
  SectionHeading,
  SingleSelectableContainer,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { DocumentConsent } from 'tiro_content/consent';
import type { AuthMode } from '../../domain/mandate/authModes.ts';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { Hint } from './Hint.tsx';
import { modeTexts } from './modes.ts';

interface ConsentProps {
  readonly isAgreed: boolean;
  readonly onAgreed: (isAgreed: boolean) => void;
  /**
   * The names are those sent to analytics, not the document types that DocumentConsent works with;
   * Consent translates between them.
   */
  readonly onDocumentOpened: (name: 'terms_condition' | 'disclaimer') => void;
}

interface ModesProps {
  readonly modes: readonly AuthMode[];
  /**
   * Undefined when no mode is on offer. No container is then selected and Continue stays off.
   */
  readonly authMode: AuthMode | undefined;
  /**
   * While true, the modes and the edit button are locked, so account and mode can't change under a
   * running set-up. The footer button shows the progress.
   */
  readonly isLoading: boolean;
  readonly onModeChosen: (mode: AuthMode) => void;
}

/**
 * Extends the props of both inner parts, which is what lets them be filled by spreading. A prop
 * added to either becomes required of the caller too.
 */
interface UserAccountDetailViewProps extends ConsentProps, ModesProps {
  readonly account: MandateAccount;
  readonly onEdit: () => void;
  /**
   * Reached only with consent given and a mode selected; otherwise the button gets no handler.
   */
  readonly onContinue: () => void;
}

export function UserAccountDetailView(props: UserAccountDetailViewProps) {
  const { account, authMode, isAgreed, isLoading, onEdit, onContinue } = props;
  const l10n = useL10n(L10nTiroDirectDebit);
  return (
    <SarvoScaffold
      testID="__page_direct_debit_account_details__"
      appBar={<SarvoAppBar title={l10n.addUpdateBankDetailsTile} leading="close" />}
      body={
        <StickyFooterShadow
          content={
            <>
              <SarvoText.subtitle1 textAlign="center" style={styles.heading}>
                {l10n.userBankDetailsSubTitle}
              </SarvoText.subtitle1>
              <Section
                heading={
                  <SectionHeading
                    title={l10n.bankDetails}
                    button={
                      <HeadingButton
                        text={l10n.editDetails}
                        onPressed={isLoading ? undefined : onEdit}
                        testID="__editDetailsButtonDDM__"
                      />
                    }
                  />
                }
              >
                <ExtendedInfoListItem title={l10n.bankName} value={account.branch.bankName} />
                <ExtendedInfoListItem title={l10n.accountHolderName} value={account.holderName} />
                <ExtendedInfoListItem title={l10n.accountNumber} value={account.accountNumber} />
                <ExtendedInfoListItem title={l10n.accountType} value={l10n.savings} />
                <ExtendedInfoListItem title={l10n.ifscCode} value={account.branch.ifsc} />
              </Section>
              <SectionDivider />
              <Modes {...props} />
              <Hint text={l10n.addUpdateBankDetailsTransactionInformationPart2('₹').trim()} />
            </>
          }
          footer={
            <>
              <Consent {...props} />
              <FooterButton
                text={l10n.continueWord.toUpperCase()}
                onPressed={isAgreed && authMode ? onContinue : undefined}
                isLoading={isLoading}
                testID="__continueButton__"
              />
            </>
          }
        />
      }
    />
  );
}

/**
 * The subtitle follows the selected mode: EMANDATE has a message of its own, and the other modes,
 * or none, share the one about the faster ways.
 */
function Modes({ modes, authMode, isLoading, onModeChosen }: ModesProps) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { info } = useColorTheme();
  // Used twice, as the visible heading and as the radio group's label, so a screen reader
  // announces the same words. The containers draw no radio button, which makes the role the more
  // needed.
  const title = l10n.selectAuthenticationMode;
  return (
    <>
      <SectionHeading
        title={title}
        subtitle={
          authMode === 'EMANDATE'
            ? l10n.authenticationModeSelectionMessage
            : l10n.netbankingOrDirectDebitFasterMassage
        }
      />
      <View role="radiogroup" aria-label={title} style={styles.modes}>
        {modes.map((mode) => {
          // The name and note are keys into the translations, not texts. A mode without a note
          // gets no subtitle, because the lookup is skipped.
          const { icon, name, note } = modeTexts[mode];
          return (
            <SingleSelectableContainer
              key={mode}
              showRadio={false}
              value={mode}
              groupValue={authMode}
              onChanged={onModeChosen}
              isDisabled={isLoading}
              leading={<SarvoIcon name={icon} color={info} />}
              title={l10n[name]}
              subtitle={note && l10n[note]}
              testID={`__authMode_${mode}__`}
            />
          );
        })}
      </View>
    </>
  );
}

/**
 * The four pieces read as one sentence, so their order matters. The second and fourth carry a
 * document type and can be opened, the first and third are plain text. Opening directDebitTnC
 * reports terms_condition, and the other reports disclaimer.
 */
function Consent({ isAgreed, onAgreed, onDocumentOpened }: ConsentProps) {
  const l10n = useL10n(L10nTiroDirectDebit);
  return (
    <DocumentConsent
      isAgreed={isAgreed}
      onAgreed={onAgreed}
      pieces={[
        l10n.addUpdateBankDetailsTermsDisclaimerPart1,
        { text: l10n.addUpdateBankDetailsTermsDisclaimerPart2, type: 'directDebitTnC' },
        l10n.addUpdateBankDetailsTermsDisclaimerPart3,
        { text: l10n.addUpdateBankDetailsTermsDisclaimerPart4, type: 'directDebitDisclaimer' },
      ]}
      onOpened={(type) => onDocumentOpened(type === 'directDebitTnC' ? 'terms_condition' : 'disclaimer')}
      testID="__consentToDDM__"
    />
  );
}

const styles = StyleSheet.create({
  heading: { padding: spacing.m },
  modes: { gap: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
