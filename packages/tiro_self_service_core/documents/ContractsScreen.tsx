/*
 * Lists the documents of a contract, below the contract's details if the caller passes any. The
 * screen makes a bloc and asks it for the list at once; `ContractualDocuments` draws what comes
 * back, and a tap on a row is tracked before the product's detail screen opens. Titles, colours,
 * event names and the target screen depend on the product's `documents` record.
 */
import type { ReactNode } from 'react';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SectionDivider, SectionHeading } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { LoanContractsRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { ProductDocuments } from '../products/ProductRecord.ts';
import { type ProductWith, products } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import type { ContractualDocument } from './ContractualDocument.ts';
import { ContractualDocumentEvent } from './ContractualDocumentBloc.ts';
import { ContractualDocuments, DocumentRow } from './ContractualDocuments.tsx';
import { openDocuments } from './openDocuments.ts';
import { useDocumentEvents } from './useDocumentEvents.ts';

interface ContractsScreenProps {
  readonly product: ProductWith<'documents'>;
  readonly contract: LoanContractsRouteArgs;
  /** What the contract says. It stands before the documents. */
  readonly details?: ReactNode;
  readonly testID?: string;
  readonly appBarTestID?: string;
}

/** The contract of a product, and its documents. */
export function ContractsScreen({
  product,
  contract,
  details,
  testID = `__${product}ContractsScreen__`,
  appBarTestID,
}: ContractsScreenProps) {
  // Tracking and the detail screen need a contract type, so a missing one becomes `unknown`.
  const { accountNumber, loanCode, contractType = 'unknown', productLabel } = contract;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking(contractType, accountNumber);
  const { calls } = products[product];
  // Typed as the general record, so that optional fields such as `tells` and `listEvent` can be
  // read whichever product it is.
  const screens: ProductDocuments = products[product].documents;
  const trackUse = useDocumentEvents(screens);
  // The request for the list and the view event go with the making of the bloc, not with each
  // drawing.
  const documents = useOwnBloc(() => {
    const opened = openDocuments(di, { calls, contractNumber: accountNumber, loanCode });
    opened.add(ContractualDocumentEvent.getDocuments());
    // A product may name its own event for the list; the common one is the fallback.
    if (screens.tells !== 'nothing') track(screens.listEvent ?? 'celRelDetailDocumentScreenView');
    return opened;
  });
  const openDocument = (document: ContractualDocument, index: number) => {
    trackUse(document, index);
    // Stricter than the view event above: any value of `tells` silences the click, while only
    // `nothing` silences the view.
    if (!screens.tells) track('celRelDetailDocumentDocumentClick');
    // The account number and product label travel on as `contractNumber` and `commodityName`, the
    // names that the detail screen reads. Nothing waits for that screen to close, hence the
    // `void`.
    void navigator.pushTyped(screens.detail, {
      arguments: { document, contractType, contractNumber: accountNumber, commodityName: productLabel },
    });
  };
  // Without details the list starts straight away, since the bar's title already says that these
  // are documents.
  return (
    <SarvoScaffold
      testID={testID}
      appBar={
        <SarvoAppBar
          title={details ? l10n.detailsAndDocuments : l10n.documents}
          backgroundColor={screens.barColor}
          testID={appBarTestID}
        />
      }
      body={
        <StickyFooterShadow
          content={
            <>
              {details && (
                <>
                  {details}
                  <SectionDivider />
                  <SectionHeading title={l10n.documents} />
                </>
              )}
              <ContractualDocuments
                bloc={documents}
                screenName={screens.listName}
                renderItem={(document, index) => (
                  <DocumentRow document={document} onTap={() => openDocument(document, index)} />
                )}
              />
            </>
          }
        />
      }
    />
  );
}
