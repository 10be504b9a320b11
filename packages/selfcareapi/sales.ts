import { type ApiClient, defineApi, get, post } from 'sarvo_api';
import { contractEndpoints } from './contracts.ts';
import { documentFile, documentList, documentMail, statementFile, statementList } from './documents.ts';
import { emiEndpoints } from './emi.ts';
import { lumarEndpoints } from './lumar.ts';

export const SalesApi = defineApi('SalesApi', 'tiro_api_zud', {
  ...contractEndpoints,
  ...lumarEndpoints,
  ...emiEndpoints,

  v2EmiContractNumberContractualDocumentsGet: get(
    '/v2/emi/{contractNumber}/contractual-documents',
    documentList,
  ),
  v2EmiContractNumberContractualDocumentsMailtoPost: post(
    '/v2/emi/{contractNumber}/contractual-documents/mailto',
    documentMail,
  ),
  v2EmiContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: get(
    '/v2/emi/{contractNumber}/contractual-documents/{documentId}/{documentRevision}',
    documentFile,
  ),
  v2EmiAccountNumberStatementListGet: get('/v2/emi/{accountNumber}/statement/list', statementList),
  v2EmiAccountNumberStatementDownloadGet: get('/v2/emi/{accountNumber}/statement/download', statementFile),

  v2LumarContractNumberContractualDocumentsGet: get(
    '/v2/lumar/{contractNumber}/contractual-documents',
    documentList,
  ),
  v2LumarContractNumberContractualDocumentsMailtoPost: post(
    '/v2/lumar/{contractNumber}/contractual-documents/mailto',
    documentMail,
  ),
  v2LumarContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: get(
    '/v2/lumar/{contractNumber}/contractual-documents/{documentId}/{documentRevision}',
    documentFile,
  ),
  v2LumarAccountNumberStatementListGet: get('/v2/lumar/{accountNumber}/statement/list', statementList),
  v2LumarAccountNumberStatementDownloadGet: get(
    '/v2/lumar/{accountNumber}/statement/download',
    statementFile,
  ),

  v2LoansContractNumberContractualDocumentsGet: get(
    '/v2/loans/{contractNumber}/contractual-documents',
    documentList,
  ),
  v2LoansContractNumberContractualDocumentsMailtoPost: post(
    '/v2/loans/{contractNumber}/contractual-documents/mailto',
    documentMail,
  ),
  v2LoansContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: get(
    '/v2/loans/{contractNumber}/contractual-documents/{documentId}/{documentRevision}',
    documentFile,
  ),
});
export type SalesApi = ApiClient<typeof SalesApi>;
