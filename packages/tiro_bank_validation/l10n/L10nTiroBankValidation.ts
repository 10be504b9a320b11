// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

interface Messages {
  readonly accountHolderName: string;
  readonly addBankAccText: string;
  readonly addBankDeclarationTxt: string;
  readonly addBankDetails: string;
  readonly bankValidationCancel: string;
  readonly bankValidationYodlee: string;
  readonly confirm: string;
  readonly gotohomeTxt: string;
  readonly iGiveConsent: string;
  readonly ifIssuePersistTxt: string;
  readonly productCashLoan: string;
  readonly productCreditCard: string;
  readonly productLumarCard: string;
  readonly productPellorCard: string;
  readonly productProductLoan: string;
  readonly productVirtualCard: string;
  readonly rbiDesclaimer: string;
  readonly resubmitTxt: string;
  readonly retryTxt: string;
  readonly savings: string;
  readonly tellUsTxt: string;
  readonly uploadLastSixMonthPdf: string;
  readonly verifyBankDetailLoaderText: string;
}

export const L10nTiroBankValidation = accessor<Messages>({
  package: 'tiro_bank_validation',
  operations: [],
  catalogues: {
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
