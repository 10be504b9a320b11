/*
 * Lists a contract's documents and lets each be opened, shared or mailed from its row. The list
 * and the mailing run through a `ContractualDocumentBloc`, while sharing has a `Submission` of its
 * own that downloads the file. Both feed one `progress` value, shown on the chosen row, and while
 * it is set every row is disabled. Opening pushes the detail screen that the product's
 * configuration names.
 */
import { useState } from 'react';
import { Submission, useBloc } from 'sarvo_bloc';
import { useDependency, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showToast } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { ProductDocuments } from '../products/ProductRecord.ts';
import { type ProductWith, products } from '../products/products.ts';
import { ContractsListItem } from './ContractsListItem.tsx';
import type { ContractualDocument } from './ContractualDocument.ts';
import { ContractualDocumentEvent } from './ContractualDocumentBloc.ts';
import { ContractualDocuments } from './ContractualDocuments.tsx';
import { documentsRepository } from './documentsRepository.ts';
import { openDocuments } from './openDocuments.ts';
import { useDocumentEvents } from './useDocumentEvents.ts';
import { useMailNotices } from './useMailNotices.ts';
import { useSharePdf } from './useSharePdf.ts';

interface DocumentListScreenProps {
  readonly product: ProductWith<'documents'>;
  /** Those of the contract, unless others are given. */
  readonly documents?: ProductDocuments;
  readonly title: string;
  readonly contractNumber: string;
  /** One loan of an account that holds several. */
  readonly loanCode?: string | undefined;
  /** Whether they can be sent by e-mail. */
  readonly canMail?: boolean;
  /** The customer is about to read one. */
  readonly onOpen?: () => void;
  readonly testID?: string;
  readonly appBarTestID?: string;
}

/** The documents of a contract alone. They can be shared and sent from here, without being opened. */
export function DocumentListScreen({
  product,
  documents: screens = products[product].documents,
  title,
  canMail = true,
  onOpen,
  testID = '__contractualDocumentsContractsScreen__',
  appBarTestID,
  ...contract
}: DocumentListScreenProps) {
  // `contract` is what is left of the props: the contract number and perhaps the loan code. It is
  // spread into `openDocuments`, so a new prop that is not taken out above would go there too.
  const { contractNumber } = contract;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const tracking = useDependency(TiroTrackingServiceToken);
  const saved = screens.events?.saved;
  const trackUse = useDocumentEvents(screens);
  const { calls } = products[product];
  const documents = useOwnBloc(() => {
    const opened = openDocuments(di, { calls, ...contract });
    // Nothing else here starts the first load; the list itself asks only on retry.
    opened.add(ContractualDocumentEvent.getDocuments());
    return opened;
  });
  // Downloads once, without the bloc's polling. A document that is still being made comes back as
  // `noContent` and ends in the failure toast.
  const sharing = useOwnBloc(
    () =>
      new Submission((document: ContractualDocument) =>
        documentsRepository(di, calls).downloadContractualDocument(contractNumber, document),
      ),
  );
  const sharePdf = useSharePdf();
  useMailNotices(documents);

  const isSharing = useBloc(sharing).isLoading;
  const isSending = useBloc(documents).sendEmailStatus === 'sending';
  // Remembers the document last shared or mailed, so that just its row shows the progress.
  const [chosen, setChosen] = useState<ContractualDocument>();
  const progress = isSharing ? 'sharing' : isSending ? 'sending' : undefined;
  const share = async (document: ContractualDocument) => {
    // Set before the download starts, so that the progress appears on this row and not on the one
    // used before.
    setChosen(document);
    const file = await sharing.submit(document);
    // `submit` may also give no result; then there is neither sharing nor a toast.
    if (file?.isOk()) {
      // Tracked once the file has arrived, so a failed download does not count as saved.
      if (saved) tracking.trackViewEvent({ category: saved[0], label: saved[1] });
      sharePdf(file.value);
    } else if (file) showToast(l10n.downloadHasFailed, { isFailure: true });
  };
  const mail = (document: ContractualDocument) => {
    setChosen(document);
    documents.add(ContractualDocumentEvent.sendEmail(document));
  };
  const open = (document: ContractualDocument) => {
    onOpen?.();
    void navigator.pushTyped(screens.detail, {
      arguments: { document, contractType: product, contractNumber },
    });
  };
  return (
    <SarvoScaffold
      testID={testID}
      appBar={<SarvoAppBar title={title} backgroundColor={screens.barColor} testID={appBarTestID} />}
      body={
        <StickyFooterShadow
          content={
            <ContractualDocuments
              bloc={documents}
              screenName={screens.listName}
              renderItem={(document, index) => {
                // Binds a row's document and index to an action, and tracks the use before the
                // action runs. It is tracked even if the action then fails.
                const use = (act: (document: ContractualDocument) => void) => () => {
                  trackUse(document, index);
                  act(document);
                };
                return (
                  <ContractsListItem
                    document={document}
                    progress={document === chosen ? progress : undefined}
                    isDisabled={progress !== undefined}
                    onTap={use(open)}
                    onShare={use((it) => void share(it))}
                    onMail={canMail ? use(mail) : undefined}
                  />
                );
              }}
            />
          }
        />
      }
    />
  );
}
