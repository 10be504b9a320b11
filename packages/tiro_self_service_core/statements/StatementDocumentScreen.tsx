import { KubPdfViewer, PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { useDependency } from 'sarvo_core';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { ContractType } from 'tiro_domain';
import { SharePdfButton } from '../documents/SharePdfButton.tsx';
import { SelfServiceTrackingServiceToken } from '../tracking/SelfServiceTrackingService.ts';

interface StatementDocumentScreenProps {
  readonly title: string;
  readonly accountNumber: string;
  readonly product: ContractType;
  readonly download: () => Promise<Result<ArrayLike<number>, unknown>>;
}

/** The statement of one month, to be read and saved. */
export function StatementDocumentScreen({
  title,
  accountNumber,
  product,
  download,
}: StatementDocumentScreenProps) {
  const tracking = useDependency(SelfServiceTrackingServiceToken);
  const content = useLoaded(async () => {
    void tracking.trackRelStatementMonthScreenView(accountNumber, product);
    return (await download()).map((bytes) =>
      PdfDocument.fromBytes(bytes, `${product}Statement${accountNumber}`),
    );
  });
  const onShared = () => void tracking.trackRelStatementMonthDownloadClick(accountNumber, product);
  return (
    <SarvoScaffold
      appBar={
        <SarvoAppBar
          title={title}
          actions={[<SharePdfButton key="share" pdf={content.value} onShared={onShared} />]}
        />
      }
      body={
        <LoadedView content={content} screenName={`${product}_statements_detail`}>
          {(pdf) => <KubPdfViewer document={pdf} />}
        </LoadedView>
      }
    />
  );
}
