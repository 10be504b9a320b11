import { Decimal } from 'decimal.js';
import { type HttpClient, type HttpRequest, parseJson, requestUrl, stringifyJson } from 'sarvo_http';
import { parseDateTime } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { BNPLApi } from './bnpl.ts';
import { ContractsOverviewDetailsResponse } from './contracts.ts';
import { CreditCardApi } from './creditCard.ts';
import { EmiTransaction } from './emi.ts';
import { PaymentsApi } from './payments.ts';
import { PtpEligibilityResponse } from './promiseToPay.ts';
import { VnQrApi } from './qrPayments.ts';
import { VnRepaymentTxnApi } from './repaymentTransactions.ts';
import { SalesApi } from './sales.ts';

/** What an operation sends, in one line. */
async function sentBy(call: (client: HttpClient) => Promise<unknown>): Promise<string> {
  let sent: HttpRequest | undefined;
  await call({
    options: { baseUrl: '', headers: {}, timeouts: {} },
    send: async (request) => {
      sent = request;
      return {
        request,
        status: 200,
        headers: {},
        body: request.responseType === 'bytes' ? new Uint8Array(1) : {},
      };
    },
  });
  if (sent === undefined) throw new Error('Nothing was sent');
  const body = sent.body?.kind === 'json' ? ` ${stringifyJson(sent.body.value)}` : '';
  return `${sent.method} ${requestUrl(sent)}${body}`;
}

const accountNumber = '9007199254740993';
const repayment = { contractNumber: '1', amount: new Decimal('50000.0'), currencyCode: 'VND' };

test.each<[string, (client: HttpClient) => Promise<unknown>]>([
  [
    'GET /v2/contracts/overview/details?statusFilter=active&statusFilter=paidOff',
    (client) => SalesApi.over(client).v2ContractsOverviewDetailsGet({ statusFilter: ['active', 'paidOff'] }),
  ],
  [
    `GET /v2/credit-card/${accountNumber}/history/transactions?pageSize=20&flexibleOnly=false`,
    (client) =>
      CreditCardApi.over(client).v2CreditCardAccountNumberHistoryTransactionsGet({
        accountNumber,
        pageSize: 20,
        flexibleOnly: false,
      }),
  ],
  [
    'GET /v2/emi/7/contractual-documents?loanCode=',
    (client) =>
      SalesApi.over(client).v2EmiContractNumberContractualDocumentsGet({ contractNumber: '7', loanCode: '' }),
  ],
  [
    'GET /v2/lumar/7/statement/download?periodStart=2024-01-01T00%3A00%3A00.000&periodEnd=2024-01-31T00%3A00%3A00.000Z',
    (client) =>
      SalesApi.over(client).v2LumarAccountNumberStatementDownloadGet({
        accountNumber: '7',
        periodStart: parseDateTime('2024-01-01'),
        periodEnd: parseDateTime('2024-01-31T00:00:00Z'),
      }),
  ],
  [
    'GET /v2/emi/7/installments/installment-plans/detail',
    (client) =>
      SalesApi.over(client).v2EmiAccountNumberInstallmentsInstallmentPlansInstallmentPlanIdDetailGet({
        accountNumber: '7',
        installmentPlanId: '',
      }),
  ],
  [
    'GET /vn-qr/transactions/..%2F..%2Fpayments%3Fx%3D1',
    (client) => VnQrApi.over(client).getKivoTransactionDetail({ transactionId: '../../payments?x=1' }),
  ],
  [
    'POST /v2/bnpl/7/installment-plans/fullEarlyRepayment ["b","a"]',
    (client) => BNPLApi.over(client).createFullEarlyRepayment({ accountNumber: '7', body: ['b', 'a'] }),
  ],
  [
    'POST /repayment/transactions/vnpay {"contractNumber":"1","amount":50000,"currencyCode":"VND"}',
    (client) => VnRepaymentTxnApi.over(client).createVnpayRepaymentTransaction({ body: repayment }),
  ],
  [
    'POST /repayment/transactions/momo {"repaymentTransaction":' +
      '{"contractNumber":"1","amount":50000,"currencyCode":"VND"},"callbackUrl":null,"client":""}',
    (client) =>
      VnRepaymentTxnApi.over(client).createMomoRepaymentTransaction({
        body: { repaymentTransaction: repayment, client: '' },
      }),
  ],
  [
    'PUT /repayment/transactions/7/cancel {}',
    (client) => VnRepaymentTxnApi.over(client).cancelTransaction({ transactionId: '7' }),
  ],
  ['POST /payments {}', (client) => PaymentsApi.over(client).paymentsPost()],
])('%s', async (expected, call) => {
  expect(await sentBy(call)).toBe(expected);
});

test('an overview keeps long account numbers, and tells an absent list from an empty one', () => {
  const reply = parseJson(
    `{"revolvingContracts":[{"accountNumber":${accountNumber},"creditCardData":{"latestPlasticStatus":"new"}}]}`,
  );
  const overview = ContractsOverviewDetailsResponse.fromJson(reply);
  expect(overview.revolvingContracts).toEqual([
    { accountNumber, creditCardData: { latestPlasticStatus: 'newPlastic' } },
  ]);
  expect(overview.loanContracts).toBeUndefined();
  expect(ContractsOverviewDetailsResponse.fromJson({ loanContracts: [] }).loanContracts).toEqual([]);
  expect(stringifyJson(ContractsOverviewDetailsResponse.toJson(overview))).toContain(
    `"accountNumber":${accountNumber}`,
  );
});

test('a status that this version does not know fails the reply, though "unknown" is one of them', () => {
  const read = (contractStatus: string) =>
    ContractsOverviewDetailsResponse.fromJson({ loanContracts: [{ contractStatus }] });
  expect(read('unknown').loanContracts).toEqual([{ contractStatus: 'unknown' }]);
  expect(() => read('frozen')).toThrow('loanContracts[0].contractStatus: `frozen` is not one of');
});

test("an EMI transaction's state of instalments is that of its plan", () => {
  expect(EmiTransaction.fromJson({ installmentState: 'cooledOff' })).toEqual({
    installmentState: 'cooledOff',
  });
  expect(() => EmiTransaction.fromJson({ installmentState: 'partiallyPaid' })).toThrow();
});

test('the numbers of a promise to pay keep the form in which they came', () => {
  const { maximalLength, minimumAmount } = PtpEligibilityResponse.fromJson(
    parseJson('{"maximalLength":30.0,"minimumAmount":50}'),
  );
  expect([String(maximalLength), Number(maximalLength), minimumAmount]).toEqual(['30.0', 30, 50]);
});
