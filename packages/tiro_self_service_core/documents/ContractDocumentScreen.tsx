import { KubPdfViewer } from 'kub_pdf';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { SarvoIconButton, useColorTheme, useControlNames } from 'sarvo_ui';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { ContractsDetailRouteArgs } from '../domain/screens.ts';
import { analyticsOf, featuresOf, type ProductWith, products } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import { useBackClicks } from '../tracking/useBackClicks.ts';
import { ContractualDocumentEvent } from './ContractualDocumentBloc.ts';
import { documentLabel } from './documentLabel.ts';
import { openDocuments } from './openDocuments.ts';
import { SharePdfButton } from './SharePdfButton.tsx';
import { useMailNotices } from './useMailNotices.ts';

interface ContractDocumentScreenProps extends ContractsDetailRouteArgs {
  readonly product: ProductWith<'documents'>;
  readonly appBarTestID?: string;
}

/** One document of a contract, to be read, saved and sent by e-mail. */
export function ContractDocumentScreen({
  product,
  appBarTestID = `__${product}ContractsScreenAppBar__`,
  ...shown
}: ContractDocumentScreenProps) {
  const { document, contractNumber, contractType, commodityName = '' } = shown;
  const names = useControlNames();
  const { primary } = useColorTheme();
  const canMail = useFeatureFlag('us_32447_contract_document_email');
  const { di } = useSarvoCore();
  const appTracking = di.get(TiroTrackingServiceToken);
  const { track } = useProductTracking(contractType, contractNumber);
  const { calls, documents: screens } = products[product];
  const load = ContractualDocumentEvent.showContractDetail(document);
  const bloc = useOwnBloc(() => {
    const opened = openDocuments(di, { calls, contractNumber });
    opened.add(load);
    track('celRelContractualDocumentScreenView');
    return opened;
  });
  const { showContractDetailStatus: status, pdf } = useBloc(bloc);
  useMailNotices(bloc);
  const events = featuresOf(product).documents?.events;
  useBackClicks(events?.leftDocument);
  useBlocListener(bloc, () => {
    if (!events) return;
    const [category, label] = events.shown;
    appTracking.trackViewEvent({ category, label });
  });

  const trackDocument = (action: string) =>
    appTracking.trackAnalyticsEvent({
      action: 'click',
      category: analyticsOf(contractType).documents ?? 'your_document',
      label: `${action}_${document.fileName ?? ''}`,
      userPropertyMap: { Prop_commodity_name: commodityName },
    });
  const mail = () => {
    bloc.add(ContractualDocumentEvent.sendEmail(document));
    trackDocument('email');
  };
  const onShared = () => {
    track('celRelContractualDocumentDownload');
    trackDocument('download');
  };

  const isLoaded = status === 'loaded';
  const actions = [<SharePdfButton key="share" pdf={isLoaded ? pdf : undefined} onShared={onShared} />];
  if (canMail) {
    actions.unshift(
      <SarvoIconButton
        key="mail"
        icon="send_mail"
        color={primary}
        label={names.sendByEmail}
        onPressed={isLoaded ? mail : undefined}
      />,
    );
  }
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={documentLabel(document)} actions={actions} testID={appBarTestID} />}
      body={
        <AdvancedRetryContainer
          isLoading={status === 'idle' || status === 'loading'}
          isError={status === 'error'}
          onRetry={() => bloc.add(load)}
          screenName={screens.detailName}
        >
          {pdf && <KubPdfViewer document={pdf} />}
        </AdvancedRetryContainer>
      }
    />
  );
}
