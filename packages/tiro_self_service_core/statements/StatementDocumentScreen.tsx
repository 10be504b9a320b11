import { KubPdfViewer, PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { ContractType } from 'tiro_domain';
import { SharePdfButton } from '../documents/SharePdfButton.tsx';
import { useProductTracking } from '../tracking/productTracking.ts';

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
  const { track } = useProductTracking(product, accountNumber);
  const content = useLoaded(async () => {
    track('screenViewRelStatementMonth');
    return (await download()).map((bytes) =>
      PdfDocument.fromBytes(bytes, `${product}Statement${accountNumber}`),
    );
  });
  const onShared = () => track('relStatementMonthDownloadClick');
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
