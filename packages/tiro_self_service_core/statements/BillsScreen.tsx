/*
 * Lists the bills of one account and opens the detail of the one tapped. `ProductPage` gets the
 * load function and passes the bills to the function between its tags, which draws either
 * `NoStatements` or the rows. A tapped bill is passed on whole as a route argument, so the next
 * screen has its label and period without loading the list again.
 */
import { View } from 'react-native';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { GrowingList, ListDivider, ListItem, spacing } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../page/ProductPage.tsx';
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
  // The product's entry gives both the calls that `billsOf` needs and the names of the screens to
  // open.
  const { calls, bills: screens } = products[product];
  const { billsAndStatements } = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking(product, accountNumber);
  useOnOpened(() => track('screenViewRelStatement'));
  const open = (bill: BillAndStatement) => {
    // Tracked before the navigation starts, so the tap is reported whatever becomes of the push.
    track('relBillClick');
    // `void` marks that the promise of the push is deliberately not awaited.
    void navigator.pushTyped(screens.detail, { arguments: { accountNumber, bill } });
  };
  // Rows are keyed by the start of their period, so two bills with the same start would clash.
  // Dividers are drawn before each row but the first, which leaves none at the ends. The amount
  // and the chip are left out where the bill lacks them, but an amount of 0 is shown.
  return (
    <ProductPage
      title={billsAndStatements}
      load={() => billsOf(di, calls, accountNumber).list()}
      screenName={screens.listName}
      testID={`__${product}BillAndStatementsScreen__`}
    >
      {(bills) =>
        bills.length === 0 ? (
          <NoStatements product={product} />
        ) : (
          <View style={{ padding: spacing.s }}>
            <GrowingList
              items={bills}
              keyOf={({ billingPeriod }) => String(billingPeriod.periodStart)}
              renderItem={(bill, index) => (
                <>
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
                </>
              )}
            />
          </View>
        )
      }
    </ProductPage>
  );
}
