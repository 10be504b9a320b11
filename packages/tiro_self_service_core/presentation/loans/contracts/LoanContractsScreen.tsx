/*
 * Shows the documents of an instalment loan and, if asked, the facts of its contract above them.
 * The screen owns the documents bloc, which starts loading when it is created, and hands it to the
 * list to draw. A tap on a document is tracked and then opens the detail screen with that document
 * in its arguments. The account number of the route serves as the contract number throughout.
 */
import { ScrollView } from 'react-native';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SectionDivider, SectionHeading } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { LoanContractsRouteArgs } from 'tiro_domain';
import { ContractualDocumentEvent } from '../../../application/documents/ContractualDocumentBloc.ts';
import type { ContractualDocument } from '../../../domain/documents/ContractualDocument.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { SelfServiceTrackingServiceToken } from '../../../infrastructure/tracking/SelfServiceTrackingService.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ContractualDocuments } from '../../documents/ContractualDocuments.tsx';
import { openDocuments } from '../../documents/openDocuments.ts';
import { products } from '../../products/products.ts';
import { LoanFacts } from './LoanFacts.tsx';

interface LoanContractsScreenProps {
  readonly contract: LoanContractsRouteArgs;
  /** Puts what the contract says before its documents. */
  readonly hasDetails: boolean;
}

/** The contract of an instalment loan. */
export function LoanContractsScreen({ contract, hasDetails }: LoanContractsScreenProps) {
  // The default applies only when the route leaves the type out. The value goes into tracking and
  // on to the detail screen.
  const { accountNumber, contractType = 'unknown', productLabel } = contract;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const tracking = di.get(SelfServiceTrackingServiceToken);
  // The load request and the screen view event belong to the creation of the bloc. In the body of
  // the component they would be repeated on each redraw.
  const documents = useOwnBloc(() => {
    // The calls of `products.cash` are used whatever `contractType` says.
    const opened = openDocuments(di, { calls: products.cash.calls, contractNumber: accountNumber });
    opened.add(ContractualDocumentEvent.getDocuments());
    void tracking.trackRelCelDetailDocumentScreenView(accountNumber, contractType);
    return opened;
  });
  const openDocument = (document: ContractualDocument) => {
    void tracking.trackRelCelDetailDocumentClick(accountNumber, contractType);
    void navigator.pushTyped(SelfServiceScreens.LoanContractsDetailScreen, {
      arguments: { document, contractType, contractNumber: accountNumber, commodityName: productLabel },
    });
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={hasDetails ? l10n.detailsAndDocuments : l10n.documents} />}
      body={
        <ScrollView tabIndex={0}>
          {hasDetails && (
            <>
              <LoanFacts contractNumber={accountNumber} />
              <SectionDivider />
              <SectionHeading title={l10n.documents} />
            </>
          )}
          <ContractualDocuments
            bloc={documents}
            screenName="loan_contractual_documents"
            onDocumentTap={openDocument}
          />
        </ScrollView>
      }
    />
  );
}
