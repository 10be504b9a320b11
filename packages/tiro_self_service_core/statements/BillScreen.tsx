/*
 * Shows the detail of one bill and leads on to its document. The bill comes with the route and is
 * used for the title, the billing period and the request, while the other facts come from the
 * loaded `BillAndStatementDetail`. `ProductPage` gets the load function and passes the result to
 * the function between its tags, where `factsOf` turns it into rows. The button to the document
 * needs only the route's arguments, so it is kept apart from the loaded part.
 */
import type { Decimal } from 'decimal.js';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, type DateTime, mediumDate } from 'sarvo_shared_core';
import { ExtendedInfoListItem, FooterButton, Section, SectionHeading } from 'sarvo_ui';
import type { BillRouteArgs } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../page/ProductPage.tsx';
import { type ProductWith, products } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import type { BillAndStatementDetail } from './Bill.ts';
import { BillChip } from './BillChip.tsx';
import { billsOf } from './billsOf.ts';
import { billLabel } from './billTexts.ts';
import { statementLabel } from './StatementsScreen.tsx';

interface BillScreenProps extends BillRouteArgs {
  readonly product: ProductWith<'bills'>;
}

/** What one month's bill is made of. */
export function BillScreen({ product, accountNumber, bill }: BillScreenProps) {
  const { di, navigator } = useSarvoCore();
  // `bills` is renamed because it holds the names of this product's bill screens, not bills.
  const { calls, bills: screens } = products[product];
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking(product, accountNumber);
  useOnOpened(() => track('screenViewRelBill'));
  // Hands on the bill from the route, not the loaded detail, since the document screen takes its
  // label and its download from that.
  const openDocument = () => navigator.pushTyped(screens.document, { arguments: { accountNumber, bill } });
  return (
    <ProductPage
      title={billLabel(bill)}
      load={() => billsOf(di, calls, accountNumber).detail(bill)}
      screenName={screens.detailName}
      testID={`__${product}BillAndStatementDetailScreen__`}
      always={{
        footer: (
          <FooterButton
            text={l10n.viewMonthlyBillingStatement}
            onPressed={openDocument}
            testID={`__${product}BillAndStatementsButton__`}
          />
        ),
      }}
    >
      {(detail) => (
        <Section
          heading={
            <SectionHeading title={l10n.billDetails} chip={detail.chip && <BillChip state={detail.chip} />} />
          }
        >
          <ExtendedInfoListItem title={l10n.billingPeriod} value={statementLabel(bill.billingPeriod)} />
          {factsOf(detail).map(([title, value]) => (
            <ExtendedInfoListItem key={title} title={title} value={value} />
          ))}
        </Section>
      )}
    </ProductPage>
  );
}

/** Those that the back-end gave. */
function factsOf(detail: BillAndStatementDetail): readonly (readonly [string, string])[] {
  // Read directly and not through `useL10n`: this runs inside the function given to `ProductPage`,
  // where a hook must not be called.
  const l10n = L10nTiroSelfService;
  // Gives a list of one row or of none, so that spreading it below drops a missing fact without
  // leaving a gap.
  const day = (title: string, value: DateTime | undefined) =>
    value ? [[title, mediumDate(value)] as const] : [];
  // Only a missing value is dropped. A fee of 0 is a `Decimal` object, hence truthy, and is shown
  // as a zero amount.
  const money = (title: string, value: Decimal | undefined) =>
    value ? [[title, CurrencyFormatter.formatCurrency(value)] as const] : [];
  // This is the order on the screen. The titles also serve as React keys, so no two may be the
  // same.
  return [
    ...day(l10n.billingDate, detail.billingDate),
    ...money(l10n.purchaseTransactions, detail.purchaseTransactions),
    ...money(l10n.interestFees, detail.interestFees),
    ...money(l10n.otherFees, detail.otherFees),
    ...money(l10n.payments, detail.payments),
    ...day(l10n.dueDate, detail.dueDate),
    ...money(l10n.minimumAmountDue, detail.minimumAmountDue),
    ...money(l10n.totalAmountDue, detail.totalAmountDue),
  ];
}
