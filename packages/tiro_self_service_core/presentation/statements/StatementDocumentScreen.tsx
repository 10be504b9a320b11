/*
 * Downloads one statement, makes a PDF document of its bytes and shows it under an app bar with a
 * share button. `useLoader` gives both the document and the props of the container around the
 * viewer, which is drawn only once there is a document.
 */
import { KubPdfViewer, PdfDocument } from 'kub_pdf';
import { useDependency } from 'sarvo_core';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { ContractType } from 'tiro_domain';
import { SelfServiceTrackingServiceToken } from '../../infrastructure/tracking/SelfServiceTrackingService.ts';
import { SharePdfButton } from '../documents/SharePdfButton.tsx';
import { useLoader } from '../loading/useLoader.ts';

interface StatementDocumentScreenProps {
  readonly title: string;
  readonly accountNumber: string;
  readonly product: ContractType;
  readonly download: () => Promise<ArrayLike<number>>;
}

/** The statement of one month, to be read and saved. */
export function StatementDocumentScreen({
  title,
  accountNumber,
  product,
  download,
}: StatementDocumentScreenProps) {
  const tracking = useDependency(SelfServiceTrackingServiceToken);
  const { value: pdf, container } = useLoader(async () => {
    // Not awaited, so the download does not wait for analytics; sent first, so a view counts even
    // where the download fails.
    void tracking.trackRelStatementMonthScreenView(accountNumber, product);
    // Product 'bnpl' and account '7' give the name "bnplStatement7".
    return PdfDocument.fromBytes(await download(), `${product}Statement${accountNumber}`);
  });
  const onShared = () => void tracking.trackRelStatementMonthDownloadClick(accountNumber, product);
  return (
    <SarvoScaffold
      appBar={
        <SarvoAppBar title={title} actions={[<SharePdfButton key="share" pdf={pdf} onShared={onShared} />]} />
      }
      body={
        <AdvancedRetryContainer {...container} screenName={`${product}_statements_detail`}>
          {pdf && <KubPdfViewer document={pdf} />}
        </AdvancedRetryContainer>
      }
    />
  );
}
