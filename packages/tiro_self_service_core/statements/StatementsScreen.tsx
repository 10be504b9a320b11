import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { intervalTo } from 'sarvo_shared_core';
import { ListDivider, MenuItemRow, SarvoIcon, useColorTheme } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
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

/** A product's monthly statements. */
export function StatementsScreen({ product, accountNumber }: StatementsScreenProps) {
  const { di, navigator } = useSarvoCore();
  const { calls, statements: screens } = products[product];
  const { statements: title } = useL10n(L10nTiroSelfService);
  const { primary } = useColorTheme();
  const { track } = useProductTracking(product, accountNumber);
  const statements = useLoaded(() => {
    track('screenViewRelStatement');
    return statementsOf(di, calls, accountNumber).list();
  });
  const open = (statement: BillingPeriod) => {
    track('relStatementClick', { dashboard: analyticsOf(product).dashboard ?? 'unknown' });
    void navigator.pushTyped(screens.document, { arguments: { accountNumber, statement } });
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={title} />}
      body={
        <LoadedView content={statements} screenName={`${product}_statements`}>
          {(items) =>
            items.length === 0 ? (
              <NoStatements product={product} />
            ) : (
              <ScrollView tabIndex={0}>
                {items.map((statement, index) => (
                  <Fragment key={String(statement.periodStart)}>
                    {index > 0 && <ListDivider />}
                    <MenuItemRow
                      icon={<SarvoIcon name="pdf_outline" color={primary} />}
                      label={statementLabel(statement)}
                      onTap={() => open(statement)}
                      testID="__StatementListItem__"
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
