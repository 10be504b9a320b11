/*
 * Fills the bottom sheet that breaks a total price down: the total first, then a section for each
 * commodity with its items. Amounts are written by the function passed in, so the sheet needs no
 * currency.
 */
import type { Decimal } from 'decimal.js';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  ExtendedInfoListItem,
  ListDivider,
  Section,
  SectionDivider,
  SectionHeading,
  spacing,
} from 'sarvo_ui';
import type { LoanSignatureCommodity } from '../../domain/summary/summarySections.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { infoRows } from './infoRows.tsx';

interface GoodsSheetProps {
  readonly commodities: readonly LoanSignatureCommodity[];
  /**
   * Ready to show, or '-' if unknown; it is not added up from the items.
   */
  readonly totalPrice: string;
  /**
   * Takes no missing amount, so each item needs one.
   */
  readonly write: (amount: Decimal) => string;
}

/** What each of the goods costs that the loan pays for. */
export function GoodsSheet({ commodities, totalPrice, write }: GoodsSheetProps) {
  const l10n = useL10n(L10nTiroLoanSignature);
  // The divider goes before every commodity but the first, so three have two between them. Keys
  // are indexes, so equal labels do not clash.
  return (
    <View style={{ paddingTop: spacing.m }}>
      <ListDivider />
      <ExtendedInfoListItem title={l10n.totalPriceOfGoods} value={totalPrice} boldValue />
      {commodities.map(({ label, items }, index) => (
        <Fragment key={String(index)}>
          {index > 0 && <SectionDivider />}
          <Section heading={<SectionHeading title={label} />}>
            {infoRows(items.map((item) => [item.label, write(item.amount)]))}
          </Section>
        </Fragment>
      ))}
    </View>
  );
}
