/*
 * Lists the monthly statements of one account and opens the document of the one that is tapped.
 * The product picks its entry in the products table, which supplies both the calls to load with
 * and the screens to push. Loading goes through statementsOf, so the list arrives sorted and
 * without entries that lack a period. An empty list shows NoStatements in place of the rows.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { intervalTo } from 'sarvo_shared_core';
import { GrowingList, ListDivider, MenuItemRow, SarvoIcon, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../page/ProductPage.tsx';
import type { Product } from '../products/FinancialCardState.ts';
import { analyticsOf, type ProductWith, products } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import type { BillingPeriod } from './Bill.ts';
import { NoStatements } from './NoStatements.tsx';
import { statementsOf } from './statementsOf.ts';

interface StatementsScreenProps {
  readonly product: ProductWith<'statements'>;
  readonly accountNumber: string;
}

export const statementLabel = ({ periodStart, periodEnd }: BillingPeriod): string =>
  intervalTo(periodStart, periodEnd);

/** How the statements of a product are called in files, and by tests. */
export const statementsName = (product: Product) => (product === 'emi' ? 'pellor' : product);

/** A product's monthly statements. */
export function StatementsScreen({ product, accountNumber }: StatementsScreenProps) {
  const { di, navigator } = useSarvoCore();
  const { calls, statements: screens } = products[product];
  const l10n = useL10n(L10nTiroSelfService);
  const { primary } = useColorTheme();
  const { track } = useProductTracking(product, accountNumber);
  useOnOpened(() => track('screenViewRelStatement'));
  // The statement itself travels in the route arguments, so the document screen can ask for its
  // download without loading the list again. The dashboard fills the '{dashboard}' category of
  // relStatementClick, and a product that has none is told as 'unknown'.
  const open = (statement: BillingPeriod) => {
    track('relStatementClick', { dashboard: analyticsOf(product).dashboard ?? 'unknown' });
    void navigator.pushTyped(screens.document, { arguments: { accountNumber, statement } });
  };
  // Rows are keyed by the start of their period, so two statements of one account must not begin
  // at the same moment. The divider is drawn above a row, not below it, which leaves none before
  // the first or after the last.
  return (
    <ProductPage
      title={product === 'lumar' ? l10n.monthlyStatements : l10n.statements}
      load={() => statementsOf(di, calls, accountNumber).list()}
      screenName={screens.listName}
      testID={`__${statementsName(product)}StatementsScreen__`}
    >
      {(statements) =>
        statements.length === 0 ? (
          <NoStatements product={product} />
        ) : (
          <GrowingList
            items={statements}
            keyOf={({ periodStart }) => String(periodStart)}
            renderItem={(statement, index) => (
              <>
                {index > 0 && <ListDivider />}
                <MenuItemRow
                  icon={<SarvoIcon name="pdf_outline" color={primary} />}
                  label={statementLabel(statement)}
                  onTap={() => open(statement)}
                  testID="__StatementListItem__"
                />
              </>
            )}
          />
        )
      }
    </ProductPage>
  );
}
