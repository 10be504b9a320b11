/*
 * Shows one month's statement or bill as a PDF. The caller's download yields bytes, which become a
 * PdfDocument that PdfScreen loads, while opening and sharing are told to analytics under the
 * product and account number. Whether a share is told before or after it happens depends on
 * isOfBill.
 */
import { PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { useOnOpened } from 'sarvo_core';
import { PdfScreen } from '../documents/PdfScreen.tsx';
import type { ProductWith } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import { statementsName } from './StatementsScreen.tsx';

interface StatementDocumentScreenProps {
  readonly title: string;
  readonly accountNumber: string;
  readonly product: ProductWith<'statements' | 'bills'>;
  /** Analytics hear of it before it is shared, not after. */
  readonly isOfBill?: boolean;
  readonly download: () => Promise<Result<ArrayLike<number>, unknown>>;
  /** Names the screen in analytics. */
  readonly screenName: string;
  readonly testID: string;
}

/** The statement of one month. */
export function StatementDocumentScreen({
  title,
  accountNumber,
  product,
  isOfBill = false,
  download,
  ...screen
}: StatementDocumentScreenProps) {
  const { track } = useProductTracking(product, accountNumber);
  useOnOpened(() => track('screenViewRelStatementMonth'));
  // The map runs on success alone, so a failed download reaches PdfScreen as the same failed
  // Result. Product 'emi' with account 42 gives the name pellorStatement42.
  const load = async () =>
    (await download()).map((bytes) =>
      PdfDocument.fromBytes(bytes, `${statementsName(product)}Statement${accountNumber}`),
    );
  const tell = () => track('relStatementMonthDownloadClick');
  return (
    <PdfScreen
      {...screen}
      title={title}
      load={load}
      {...(isOfBill ? { onSharing: tell } : { onShared: tell })}
    />
  );
}
