/*
 * Builds the fields with which a customer picks a cashout or repayment method and gives the
 * details it needs. methodFields takes the wording and options of one step and returns a
 * component, so different steps can share one layout. The component keeps no state: it draws from
 * values and reports each edit through onChange as a partial change. The selected type decides
 * whether payment partners or bank details appear below the options.
 */
import { StyleSheet, View } from 'react-native';
import {
  InputDropdown,
  InputText,
  type Motif,
  picture,
  rewriting,
  SectionHeading,
  SvgPicture,
  spacing,
} from 'sarvo_ui';
import { SelectableContainerWithRadio } from 'sarvo_ui_components';
import {
  type MethodChoice,
  offersCounter,
  partnersOf,
  type RepaymentCashout,
  type RepaymentCashoutType,
} from '../../domain/cashout/RepaymentCashout.ts';
import type { BankListItem } from '../../domain/disbursement/DisbursementMethod.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { StepFieldsProps, StepText } from '../steps/LoanStep.ts';

interface MethodOption {
  /**
   * Serves as the React key and as the value of the radio button too, so a type may appear only
   * once in a list of options.
   */
  readonly type: RepaymentCashoutType;
  /**
   * A key into the translations, not the text itself; it is looked up when the component renders.
   */
  readonly title: StepText;
  readonly description: StepText;
  readonly motif: Motif;
  /**
   * Puts the recommended label in the option's subtitle; if left out, the subtitle stays empty.
   */
  readonly isRecommended?: boolean;
}

/**
 * What sets one step apart from another that uses the same fields. The options appear on screen in
 * the order given here.
 */
interface Wording {
  readonly prompt: StepText;
  readonly explanation: StepText;
  readonly bankDetails: StepText;
  readonly options: readonly MethodOption[];
}

/** Some accounts have letters, none has gaps. */
const withoutGaps = rewriting((text) => text.replace(/[\s.-]/g, ''));

/**
 * The bank's name is both the value and the visible label, so the name is what an edit reports,
 * and two entries with the same name could not be told apart.
 */
const itemsOf = (banks: readonly BankListItem[]) =>
  banks.map(({ bankName }) => ({ value: bankName, child: bankName }));

/** The customer chooses a method, and says which account or partner it means. */
export const methodFields = <E extends RepaymentCashout>({
  prompt,
  explanation,
  bankDetails,
  options,
}: Wording) =>
  function MethodFields({ element, values, fieldOf, onChange }: StepFieldsProps<E, MethodChoice>) {
    // Choosing another type reports selectedType alone, so a bank, partner or account entered
    // before is not cleared by this component.
    const { selectedType, selectedBankName, partnerName, accountName, accountNumber } = values;
    // The partner list needs both the counter as selected type and at least one partner. The bank
    // details appear for every other type, also while none is selected yet.
    const partners = partnersOf(element);
    // Only the counter depends on the element; other options stay as configured. With
    // creditToMyAccount and overTheCounter configured, an element that does not offer the counter
    // leaves a single choice.
    const offered = options.filter(({ type }) => type !== 'overTheCounter' || offersCounter(element));
    return (
      <>
        <SectionHeading title={l10n[prompt]} subtitle={l10n[explanation]} />
        <View role="radiogroup" aria-label={l10n[prompt]} style={styles.options}>
          {offered.map(({ type, title, description, motif, isRecommended }) => (
            <SelectableContainerWithRadio
              key={type}
              title={l10n[title]}
              subtitle={isRecommended ? l10n.recommended : ''}
              description={l10n[description]}
              leading={<SvgPicture markup={picture(motif)} width={40} height={40} fit="contain" />}
              value={type}
              groupValue={selectedType}
              onChanged={(chosen) => onChange({ selectedType: chosen })}
            />
          ))}
        </View>
        {selectedType === 'overTheCounter' && partners.length > 0 && (
          <>
            <SectionHeading title={l10n.paymentPartner} />
            <InputDropdown
              {...fieldOf(l10n.chooseChannel, 'selectedBankName')}
              items={itemsOf(partners)}
              value={partnerName}
              onChanged={(name) => onChange({ partnerName: name })}
              testID="__paymentPartner__"
            />
          </>
        )}
        {selectedType !== 'overTheCounter' && (
          <>
            <SectionHeading title={l10n[bankDetails]} />
            <InputDropdown
              {...fieldOf(l10n.bankNName, 'selectedBankName')}
              items={itemsOf(element.bankList)}
              value={selectedBankName}
              onChanged={(name) => onChange({ selectedBankName: name })}
              testID="__bank__"
            />
            <InputText
              testID="__account_name__"
              {...fieldOf(l10n.accountName, 'accountName')}
              initValue={accountName}
              onChanged={(text) => onChange({ accountName: text })}
            />
            <InputText
              testID="__account_number__"
              {...fieldOf(l10n.accountNNumber, 'accountNumber')}
              initValue={accountNumber}
              inputFormatters={[withoutGaps]}
              onChanged={(text) => onChange({ accountNumber: text })}
            />
          </>
        )}
      </>
    );
  };

const styles = StyleSheet.create({
  options: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
