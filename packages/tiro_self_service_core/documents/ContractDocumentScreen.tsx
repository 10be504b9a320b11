/*
 * Opens one document of a contract in a PDF viewer, with actions to share it and, behind a feature
 * flag, to mail it. The screen makes its own bloc, adds the event that loads the document, and
 * draws from the bloc's status and PDF; mailing goes back through the same bloc. What differs by
 * product, such as bar colour, tracking and screen names, comes from the `documents` record.
 */
import { KubPdfViewer } from 'kub_pdf';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { SarvoIconButton, useColorTheme, useControlNames } from 'sarvo_ui';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { ContractsDetailRouteArgs } from '../domain/screens.ts';
import type { ProductDocuments } from '../products/ProductRecord.ts';
import { type ProductWith, products } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import { useBackClicks } from '../tracking/useBackClicks.ts';
import { ContractualDocumentEvent } from './ContractualDocumentBloc.ts';
import { documentLabel } from './documentLabel.ts';
import { openDocuments } from './openDocuments.ts';
import { SharePdfButton } from './SharePdfButton.tsx';
import { useSharingEvents } from './useDocumentEvents.ts';
import { useMailNotices } from './useMailNotices.ts';

interface ContractDocumentScreenProps extends ContractsDetailRouteArgs {
  readonly product: ProductWith<'documents'>;
  /** Those of the contract, unless others are given. */
  readonly documents?: ProductDocuments;
  readonly testID?: string;
  readonly appBarTestID?: string;
}

/** One document of a contract, to be read, saved and sent by e-mail. */
export function ContractDocumentScreen({
  product,
  documents = products[product].documents,
  testID,
  appBarTestID = `__${product}ContractsScreenAppBar__`,
  ...shown
}: ContractDocumentScreenProps) {
  // `shown` is what remains of the props, that is the route's arguments. The name may be missing
  // and becomes an empty string for the sharing events.
  const { document, contractNumber, contractType, commodityName = '' } = shown;
  const { events, barColor } = documents;
  const names = useControlNames();
  const { primary, white } = useColorTheme();
  // A coloured bar needs white icons; on the plain one they take the primary colour.
  const iconColor = barColor ? white : primary;
  const canMail = useFeatureFlag('us_32447_contract_document_email');
  const { di } = useSarvoCore();
  const appTracking = di.get(TiroTrackingServiceToken);
  const { track } = useProductTracking(contractType, contractNumber);
  const { calls } = products[product];
  // One event serves both the first load and each retry.
  const load = ContractualDocumentEvent.showContractDetail(document);
  // Loading and the screen view belong to the making of the bloc. In the body of the component
  // they would run again with each drawing.
  const bloc = useOwnBloc(() => {
    const opened = openDocuments(di, { calls, contractNumber });
    opened.add(load);
    // Only the value `nothing` silences this event; a product that leaves `tells` out still sends
    // it.
    if (documents.tells !== 'nothing') track('celRelContractualDocumentScreenView');
    return opened;
  });
  const { showContractDetailStatus: status, pdf } = useBloc(bloc);
  useMailNotices(bloc);
  useBackClicks(events?.leftDocument);
  useBlocListener(bloc, () => {
    // Products without `events` send no view event of this kind.
    if (!events) return;
    const [category, label] = events.shown;
    appTracking.trackViewEvent({ category, label });
  });

  const { onMailed, onShared } = useSharingEvents({
    contractType,
    contractNumber,
    fileName: document.fileName,
    commodityName,
  });
  // `onMailed` runs as soon as the event is added, so it marks the request and not its success.
  const mail = () => {
    bloc.add(ContractualDocumentEvent.sendEmail(document));
    onMailed();
  };

  // Until the document is loaded both actions stay in the bar but get no PDF or handler, so the
  // bar doesn't change its layout when loading ends.
  const isLoaded = status === 'loaded';
  const actions = [
    <SharePdfButton key="share" pdf={isLoaded ? pdf : undefined} onShared={onShared} color={iconColor} />,
  ];
  // Put in front, so that mail stands to the left of share. Both need a key, as they are passed as
  // an array.
  if (canMail) {
    actions.unshift(
      <SarvoIconButton
        key="mail"
        icon="send_mail"
        color={iconColor}
        label={names.sendByEmail}
        onPressed={isLoaded ? mail : undefined}
      />,
    );
  }
  // `idle` counts as loading, or the body would be blank before the bloc takes up the first event.
  return (
    <SarvoScaffold
      testID={testID}
      appBar={
        <SarvoAppBar
          title={documentLabel(document)}
          actions={actions}
          backgroundColor={barColor}
          testID={appBarTestID}
        />
      }
      body={
        <AdvancedRetryContainer
          isLoading={status === 'idle' || status === 'loading'}
          isError={status === 'error'}
          onRetry={() => bloc.add(load)}
          screenName={documents.detailName}
        >
          {pdf && <KubPdfViewer document={pdf} />}
        </AdvancedRetryContainer>
      }
    />
  );
}
