/*
 * Shows the payment section of a credit-card account: the recommended date, the total due and the
 * minimum due. One feature flag decides both which figure counts as the total and whether the two
 * amounts carry an explanation. CreditCardScreen takes its total from the same hook, so the sum
 * handed to repayment matches the one shown here.
 */
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { ExtendedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import type { CreditCardOverviewDetailData } from '../CreditCardAccount.ts';

const periodFlag = 'f_87758_vn_total_amount_due';

/** What is due at most. Some markets go by the last statement, others by all that was spent. */
export function useTotalDue() {
  const isOfPeriod = useFeatureFlag(periodFlag);
  // Gives back a function, not an amount, so that the hook can run before there is an account.
  // With 300 outstanding for the period and 900 due in total, it picks 300 with the flag on and
  // 900 with it off.
  return ({ outstandingPeriodAmount, totalAmountDue }: CreditCardOverviewDetailData) =>
    isOfPeriod ? outstandingPeriodAmount : totalAmountDue;
}

/** What is due on a credit card, and when. */
export function CardDue({ account }: { readonly account: CreditCardOverviewDetailData }) {
  const l10n = useL10n(L10nTiroSelfService);
  // Where this is false, the spreads below add no props at all.
  const isExplained = useFeatureFlag(periodFlag);
  const totalDue = useTotalDue();
  const { currency, minimumAmountDue, recommendedPaymentDate } = account;
  return (
    <Section heading={<SectionHeading title={l10n.paymentDueAmount} />}>
      <ExtendedInfoListItem title={l10n.recommendedPaymentDate} value={formatDay(recommendedPaymentDate)} />
      <ExtendedInfoListItem
        title={l10n.totalAmountDue}
        value={formatMoney(totalDue(account), currency)}
        {...(isExplained && { infoTitle: l10n.totalAmountDue, infoText: l10n.totalAmountDueInfoText })}
      />
      <ExtendedInfoListItem
        title={l10n.minimumAmountDue}
        value={formatMoney(minimumAmountDue, currency)}
        {...(isExplained && { infoTitle: l10n.minimumAmountDue, infoText: l10n.minimumAmountDueInfoText })}
      />
    </Section>
  );
}
