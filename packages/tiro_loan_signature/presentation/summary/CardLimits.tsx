/*
 * Draws a heading and a sentence that links to the document on card limits. CardLimitSection reads
 * the url from its form element and decides whether anything is shown; CardLimits draws whatever
 * url it gets, so whoever uses it directly has to check first.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { SectionHeading, useColorTheme } from 'sarvo_ui';
import type { LoanSignatureProductSummaryCardLimitSection } from '../../domain/summary/summarySections.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { DocumentLink } from './DocumentLink.tsx';

/** How much can be paid with a card at once and in a day stands in a document. */
export function CardLimits({ url }: { readonly url: string }) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const { white } = useColorTheme();
  return (
    <View style={{ backgroundColor: white }}>
      <SectionHeading title={l10n.creditLimit} />
      <DocumentLink
        url={url}
        title={l10n.creditLimit}
        before={l10n.cardTransactionLimitText}
        link={l10n.viewHere}
      />
    </View>
  );
}

export function CardLimitSection({
  element: { url },
}: ElementProps<LoanSignatureProductSummaryCardLimitSection>) {
  const isShown = useFeatureFlag('us_58088_credit_card_limit');
  // The flag is read above in any case, since a hook may not depend on the url. A missing or empty
  // url shows nothing, even with the flag on.
  return isShown && url ? <CardLimits url={url} /> : null;
}
