/*
 * Shows the purchase, a picker with the offered terms and the figures of the chosen quote. It
 * keeps no state: a tap reports the term through onChosen, and the parent passes the matching
 * quote back in as chosen.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, ExtendedInfoListItem, InstallmentPlan, Section, spacing } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import type { CreditCardIpConversionQuote, CreditCardTransaction } from '../CreditCardTransaction.ts';
import { PurchaseFacts } from './PurchaseFacts.tsx';
import { planMoney, quoteFacts } from './planFacts.tsx';

interface ConvertViewProps {
  readonly transaction: CreditCardTransaction;
  readonly quotes: readonly CreditCardIpConversionQuote[];
  /**
   * Expected to be one of quotes, since the picker marks it by its term.
   */
  readonly chosen: CreditCardIpConversionQuote;
  /**
   * Gets the term and not the quote, so two quotes with the same term could not be told apart.
   */
  readonly onChosen: (term: number) => void;
}

export function ConvertView({ transaction, quotes, chosen, onChosen }: ConvertViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The quote's amounts are formatted in the purchase's currency.
  const { currency } = transaction;
  return (
    <>
      <PurchaseFacts transaction={transaction} />
      <Section
        heading={
          <View style={{ paddingTop: spacing.m }}>
            <InstallmentPlan
              title={l10n.choseAPlanMonths}
              plans={quotes.map(({ term }) => term)}
              selected={chosen.term}
              onSelected={onChosen}
            />
          </View>
        }
      >
        <ExtendedInfoListItem
          title={l10n.monthlyInstalment}
          value={planMoney(chosen.monthlyInstallment, currency)}
          boldValue
        />
        {quoteFacts(chosen, currency)}
      </Section>
      <Alert type="info" text={l10n.paymentIsDueCc} hasPadding allCornersRounded />
    </>
  );
}
