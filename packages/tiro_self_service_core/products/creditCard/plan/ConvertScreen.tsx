/*
 * Loads the quotes for a purchase, lets the customer pick one by its term and orders the
 * conversion. PlanOrderPage handles agreement, loading and errors, and ConvertView shows the
 * offers. After a completed order the screen is replaced by the congratulation screen, and an
 * empty list of offers gets a screen of its own.
 */
import { useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen, useLoaded } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import { type CreditCardTransactionRouteArgs, SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import type { CreditCardIpConversionQuote } from '../CreditCardTransaction.ts';
import { creditCardRepository } from '../creditCardRepository.ts';
import { backToAccount } from './backToAccount.ts';
import { ConvertView } from './ConvertView.tsx';
import { PlanOrderPage } from './PlanOrderPage.tsx';
import { conversion } from './planChanges.ts';
import { usePlanOrder } from './usePlanOrder.ts';

/** The customer chooses in how many instalments to pay a purchase. */
export function ConvertScreen({ accountNumber, transaction }: CreditCardTransactionRouteArgs) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroSelfService);
  const repository = creditCardRepository(di);
  // Undefined until the customer picks a term. Only the term is kept, not the quote, so after a
  // reload the choice is looked up among the new quotes.
  const [term, setTerm] = useState<number>();
  const quotes = useLoaded(() => repository.getInstallmentQuotes(accountNumber, transaction));
  const order = usePlanOrder({
    accountNumber,
    transaction,
    id: transaction.id,
    change: conversion,
    send: (quote: CreditCardIpConversionQuote, otpToken) =>
      repository.payInInstallments(accountNumber, transaction, quote, otpToken),
  });
  const convert = async (quote: CreditCardIpConversionQuote) => {
    const end = await order.submit(quote);
    // Without a completed order the customer stays here, and the page shows the state of the
    // order.
    if (end.is !== 'done') return;
    // A reply with plan id 9 adds that id and the quote to the arguments. Without a reply both are
    // left out, and the next screen looks for the plan itself.
    void navigator.pushReplacementTyped(SelfServiceScreens.CreditCardInstallmentCongratulationScreen, {
      entry,
      // Where the reply got lost, it may be an earlier order that went through.
      arguments: { accountNumber, transaction, ...(end.reply && { ...end.reply, quote }) },
    });
  };

  // While loading the value is undefined, so this holds only for a reply that really has no
  // offers.
  if (quotes.value?.length === 0) {
    return (
      <InfoScreen
        appBarTitle={l10n.convertToInstallments}
        title={l10n.noOffersAvailable}
        subtitle={l10n.sorryNoOptions}
        image="applicationRejected"
        primaryButtonText={l10n.backToLoanOverview}
        onPrimaryButtonPressed={() => {
          // What offered it is out of date.
          di.get(ProductChangesToken).done.next();
          backToAccount(navigator, accountNumber);
        }}
      />
    );
  }
  // The repository sorts by term, so the first quote is the shortest. With offers for 3 and 12
  // months, 3 is preselected, and a chosen term that is no longer offered falls back to it too.
  const chosen = quotes.value?.find((it) => it.term === term) ?? quotes.value?.[0];
  return (
    <PlanOrderPage
      {...{ accountNumber, order }}
      change={conversion}
      content={quotes}
      buttonText={l10n.convertToInstallments}
      buttonKey="__convertToInstallmentsButton__"
      onConfirmed={() => chosen && void convert(chosen)}
    >
      {(offered) =>
        chosen && <ConvertView {...{ transaction, chosen }} quotes={offered} onChosen={setTerm} />
      }
    </PlanOrderPage>
  );
}
