import { PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { useOnOpened } from 'sarvo_core';
import type { ContractType } from 'tiro_domain';
import { PdfScreen } from '../documents/PdfScreen.tsx';
import { useProductTracking } from '../tracking/productTracking.ts';

interface StatementDocumentScreenProps {
  readonly title: string;
  readonly accountNumber: string;
  readonly product: ContractType;
  readonly download: () => Promise<Result<ArrayLike<number>, unknown>>;
  readonly testID: string;
}

/** The statement of one month. */
export function StatementDocumentScreen({
  title,
  accountNumber,
  product,
  download,
  testID,
}: StatementDocumentScreenProps) {
  const { track } = useProductTracking(product, accountNumber);
  useOnOpened(() => track('screenViewRelStatementMonth'));
  const load = async () =>
    (await download()).map((bytes) => PdfDocument.fromBytes(bytes, `${product}Statement${accountNumber}`));
  return (
    <PdfScreen
      title={title}
      load={load}
      screenName={`${product}_statements_detail`}
      testID={testID}
      onShared={() => track('relStatementMonthDownloadClick')}
    />
  );
}
