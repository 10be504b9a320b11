/*
 * Draws the list of plans that can be repaid early and, apart from it, a footer with the total and
 * the button to go on. Neither keeps state: both receive the same plans and ticked ids, the list
 * reports taps through onToggle, and the footer works out the choice with choiceOf and hands it to
 * onRepay. That way the sum shown is the one that is acted on.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import { Figure, FooterButton, SarvoText, SectionHeading, SelectableContainer, spacing } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { NothingYet } from '../../../statements/NothingYet.tsx';
import type { BnplFerInstallmentPlan } from '../BnplAccount.ts';
import { choiceOf } from './earlyRepayment.ts';

interface ChoiceProps {
  readonly plans: readonly BnplFerInstallmentPlan[];
  /** The ids of those that the customer wants to repay. */
  readonly ticked: readonly string[];
}

interface EarlyRepaymentViewProps extends ChoiceProps {
  /** Left out while it can't be changed. */
  readonly onToggle: ((planId: string) => void) | undefined;
}

export function EarlyRepaymentView({ plans, ticked, onToggle }: EarlyRepaymentViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The footer is separate and is not affected by this return; without plans its total is zero, so
  // its button has no handler.
  if (plans.length === 0) {
    return <NothingYet title={l10n.nothingToSeeHereYet} subtitle={l10n.bnplYouHaveNoEarlyRepaymentNow} />;
  }
  return (
    <>
      <SectionHeading title={l10n.bnplPickYourItemsToRepay} />
      <View style={styles.plans}>
        {plans.map(({ id, name, ferEnabled: isOrdered = false, expirationDate, repaymentAmount }, index) => {
          // A plan ordered before appears ticked although its id need not be in `ticked`, and it
          // is disabled so the customer can't take it back. A plan without an id can't be ticked,
          // because the choice is kept by id; it is disabled too, and its index serves as the key.
          const isChosen = isOrdered || (id !== undefined && ticked.includes(id));
          return (
            <SelectableContainer
              key={id ?? String(index)}
              title={name}
              subtitle={expirationDate && l10n.payBefore(mediumDate(expirationDate))}
              content={
                repaymentAmount && (
                  <SarvoText.body2>{l10n.bnplPaymentAmount(formatMoney(repaymentAmount))}</SarvoText.body2>
                )
              }
              isSelected={isChosen}
              checkboxValue={isChosen}
              isDisabled={isOrdered || id === undefined}
              onTap={id === undefined ? undefined : onToggle && (() => onToggle(id))}
            />
          );
        })}
      </View>
    </>
  );
}

interface EarlyRepaymentFooterProps extends ChoiceProps {
  /**
   * The screen also sets this while it reads the amount due after the order, not just while the
   * order is being sent.
   */
  readonly isSending: boolean;
  readonly onRepay: (choice: ReturnType<typeof choiceOf>) => void;
}

export function EarlyRepaymentFooter({ plans, ticked, isSending, onRepay }: EarlyRepaymentFooterProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // Worked out anew on each render from the current ticks. The same object is shown as a total and
  // passed to onRepay, so the two can't drift apart.
  const choice = choiceOf(plans, ticked);
  // The total decides, not the number of ticks. If nothing is ticked but a plan of 3,000 was
  // ordered before, the total is 3,000 and the customer can go on with an empty planIds, just to
  // pay. At zero the sum is hidden and the button gets no handler.
  const hasTotal = choice.total.greaterThan(0);
  return (
    <>
      {hasTotal && (
        <View style={styles.total}>
          <SarvoText.body2>{l10n.totalAmount}</SarvoText.body2>
          <Figure size="header5">{formatMoney(choice.total)}</Figure>
        </View>
      )}
      <FooterButton
        text={l10n.continueWord}
        isLoading={isSending}
        onPressed={hasTotal ? () => onRepay(choice) : undefined}
        testID="__bnplEarlyRepaymentContinue__"
      />
    </>
  );
}

const styles = StyleSheet.create({
  plans: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  total: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
});
