import { SelfServiceScreens } from '../../../domain/screens.ts';
import type { ProductDocuments } from '../../ProductRecord.ts';
import { pellorBlue } from '../pellorBlue.ts';

/** The papers of one purchase. */
export const planDocuments: ProductDocuments = {
  detail: SelfServiceScreens.PellorDetailContractsDetailScreen,
  listName: 'pellor_detail_contractual_documents',
  detailName: 'pellor_detail_contracts_detail',
  events: {
    used: 'user_action_pellor_detail_loan_document',
    shown: ['item_impression_pellor_overview', 'pellor_detail_detailed_document'],
    leftList: 'pellor_detail_loan_documents',
    leftDocument: 'pellor_detail_loan_document_dtls',
  },
  barColor: pellorBlue,
};
