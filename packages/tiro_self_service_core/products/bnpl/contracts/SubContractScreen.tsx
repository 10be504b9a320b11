/*
 * Fetches the signed contract of one plan as bytes and shows it as a PDF that can be shared. The
 * account number and the loan code together identify the contract, and the loan code also names
 * the document.
 */
import { PdfDocument } from 'kub_pdf';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PdfScreen } from '../../../documents/PdfScreen.tsx';
import { useSharingEvents } from '../../../documents/useDocumentEvents.ts';
import type { BnplSubcontractRouteArgs } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { bnplRepository } from '../bnplRepository.ts';

/** What the customer has signed for one plan. */
export function SubContractScreen({ accountNumber, loanCode }: BnplSubcontractRouteArgs) {
  const { di } = useSarvoCore();
  const { subContract } = useL10n(L10nTiroSelfService);
  // Sharing is reported under the account number, as the contract number; the loan code appears
  // only in the file name.
  const { onShared } = useSharingEvents({
    contractType: 'bnpl',
    contractNumber: accountNumber,
    fileName: `${loanCode}.pdf`,
  });
  // The bytes become a PdfDocument inside the result, which is handed on without being unwrapped,
  // so PdfScreen deals with the outcome.
  const load = async () =>
    (await bnplRepository(di).getSubContract(accountNumber, loanCode)).map((bytes) =>
      PdfDocument.fromBytes(bytes, loanCode),
    );
  return (
    <PdfScreen
      title={subContract}
      load={load}
      screenName="bnpl_subcontract_detail"
      testID="__BnplSubcontractDetailScreen__"
      onShared={onShared}
    />
  );
}
