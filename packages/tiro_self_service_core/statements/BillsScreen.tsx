import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { ListDivider, ListItem, spacing } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { type ProductWith, products } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import type { BillAndStatement } from './Bill.ts';
import { BillChip } from './BillChip.tsx';
import { billsOf } from './billsOf.ts';
import { billLabel, billSubLabel } from './billTexts.ts';
import { NoStatements } from './NoStatements.tsx';

interface BillsScreenProps {
  readonly product: ProductWith<'bills'>;
  readonly accountNumber: string;
}

/** A product's monthly bills. */
export function BillsScreen({ product, accountNumber }: BillsScreenProps) {
  const { di, navigator } = useSarvoCore();
  const { calls, bills: screens } = products[product];
  const { billsAndStatements } = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking(product, accountNumber);
  const bills = useLoaded(() => {
    track('screenViewRelStatement');
    return billsOf(di, calls, accountNumber).list();
  });
  const open = (bill: BillAndStatement) => {
    track('relBillClick');
    void navigator.pushTyped(screens.detail, { arguments: { accountNumber, bill } });
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={billsAndStatements} />}
      body={
        <LoadedView content={bills} screenName={`${product}_bill_and_statements`}>
          {(items) =>
            items.length === 0 ? (
              <NoStatements product={product} />
            ) : (
              <ScrollView tabIndex={0} contentContainerStyle={{ padding: spacing.s }}>
                {items.map((bill, index) => (
                  <Fragment key={String(bill.billingPeriod.periodStart)}>
                    {index > 0 && <ListDivider />}
                    <ListItem
                      label={billLabel(bill)}
                      subLabel={billSubLabel(bill)}
                      value={bill.amount && CurrencyFormatter.formatCurrency(bill.amount)}
                      chip={bill.chip && <BillChip state={bill.chip} />}
                      chipAlignment="right"
                      onTap={() => open(bill)}
                      testID="__BillAndStatementListItem__"
                    />
                  </Fragment>
                ))}
              </ScrollView>
            )
          }
        </LoadedView>
      }
    />
  );
}
