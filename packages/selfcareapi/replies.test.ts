/*
 * Checks that the reply tables keep what the back-end sends. Sample replies are stored as JSON
 * text under the names of their endpoints, and the endpoints of all exported APIs are merged into
 * one lookup by the same names. For each sample the endpoint's codec reads the text and writes it
 * out again, and the result must still contain everything the sample had. A new sample therefore
 * needs only an entry in `replies` whose key is exactly the endpoint's name.
 */
import type { Endpoint } from 'sarvo_api';
import { parseJson, stringifyJson } from 'sarvo_http/json';
import { expect, test } from 'vitest';
import * as selfcareapi from './index.ts';

/**
 * Kept as text because it is pasted into larger samples. It stands alone as the reply of
 * `getRepaymentTransaction` and `mocaConfirmPayment`, and as `repaymentInfo` in the seven create
 * replies, so a field added here is checked in nine samples at once.
 */
const transaction = `{
  "kubTransactionId": "k-1", "cuid": "90000002", "pcsTransactionId": "p-1", "partnerTransactionId": "z-1",
  "contractNumber": "3402210045", "amount": 1705000, "currencyCode": "VND", "provider": "zalopay",
  "paymentStatus": "InProgress", "createdBy": "90000002", "createdDate": 1767052800000
}`;

/**
 * Pasted into both kinds of contract in the overview sample and into the loan detail, three places
 * in all.
 */
const repaymentData = `{
  "dueAmount": 1705000, "dueDate": "2026-12-18T00:00:00.000", "isOverdue": true, "repaymentEligible": true, "dpd": 12
}`;

/** As the back-end words them. Its own words are written here once more, since the local back-end reads the app's tables. */
const replies: Readonly<Record<string, string>> = {
  getRepaymentContracts: `{
    "loanContracts": [{
      "contractNumber": "3402210045", "contractType": "CEL", "loanType": "cash", "contractStatus": "active",
      "productImageUrl": "https://images.test/1", "productName": "Vay", "dueDate": "2026-12-18T00:00:00.000",
      "currency": "VND", "dueAmount": 1705000, "totalOutstandingDebt": 30690000, "dpd": 12
    }],
    "revolvingContracts": [{
      "accountNumber": "9100000221003190077", "accountStatus": "active", "contractType": "REL",
      "contractStatus": "active", "currency": "VND", "minimumDueAmount": 50000, "totalAmountDue": 900000,
      "dueDate": "2026-12-18T00:00:00.000", "kubProductType": "BNPL", "dpd": 0, "outstandingBalance": 2400000
    }]
  }`,
  getVirtualAccountV2: `{
    "responseCode": "1", "responseMessage": "OK",
    "data": {
      "accountName": "A", "bankName": "B", "bankBranch": "C", "virtualAccountNumber": "90183402210045",
      "qrCode": "https://images.test/qr"
    }
  }`,
  getRepaymentTransaction: transaction,
  mocaConfirmPayment: transaction,
  createViettelRepaymentTransaction: `{ "repaymentInfo": ${transaction}, "paymentUrl": "https://pay.test/1" }`,
  createVnpayRepaymentTransaction: `{ "repaymentInfo": ${transaction}, "paymentUrl": "https://pay.test/1" }`,
  createOnepayRepaymentTransaction: `{ "repaymentInfo": ${transaction}, "paymentUrl": "https://pay.test/1" }`,
  createMocaRepaymentTransaction: `{ "repaymentInfo": ${transaction}, "request": "signed", "partnerTxID": "m-1" }`,
  createZalopayRepaymentTransaction: `{ "repaymentInfo": ${transaction}, "zpTransToken": "t-1", "appId": 2553 }`,
  createShopeepayRepaymentTransaction: `{ "repaymentInfo": ${transaction}, "redirectUrl": "https://pay.test/1" }`,
  createMomoRepaymentTransaction: `{ "repaymentInfo": ${transaction}, "target": "https://pay.test/1", "qrCode": "q" }`,
  v2ContractsOverviewDetailsGet: `{
    "loanContracts": [{
      "contractNumber": "3402210045", "contractStatus": "paidOff", "loanType": "mobile", "currency": "VND",
      "dueAmount": 1705000, "dueDate": "2026-12-18T00:00:00.000", "loanAmount": 30000000, "productName": "Vay",
      "productImageUrl": "https://images.test/1", "repaymentData": ${repaymentData},
      "signatureDate": "2025-12-18T00:00:00.000", "paidInstalmentsCount": 6, "totalInstalmentsCount": 24,
      "isOverdue": true, "commodityDescription": "256 GB"
    }],
    "revolvingContracts": [{
      "accountNumber": 9100000221003190077, "accountStatus": "pendingClose", "actualSpend": 1, "available": 2,
      "availableMonthlyInstallmentLimit": 3, "contractStatus": "active",
      "creditCardData": {
        "pcid": 21003190, "activeBlock": "CUSTOMER", "cardStatus": "blocked", "latestPlasticStatus": "used",
        "isVirtual": false, "readyForActivation": true, "maskedCardNumber": "**** 4417",
        "validTo": "2029-06-30T00:00:00.000"
      },
      "currency": "VND", "dueAmount": 4, "dueDate": "2026-12-18T00:00:00.000", "isOverdue": false,
      "isBlocked": true, "isTerminated": false, "repaymentData": ${repaymentData},
      "signatureDate": "2025-12-18T00:00:00.000", "availableShoppingValue": 5, "creditLimit": 6
    }]
  }`,
  v2LoansContractNumberCardOverviewDetailGet: `{
    "loanType": "cash", "contractStatus": "active", "currency": "VND", "productName": "Vay",
    "productImageUrl": "https://images.test/1", "commodityDescription": "256 GB", "balanceMeterRatio": 0.25,
    "outstandingRepaymentAmount": 1, "totalRepaymentAmount": 2, "nextInstallment": 3,
    "nextPaymentDueDate": "2026-12-18T00:00:00.000", "recommendedDueDate": "2026-12-16T00:00:00.000",
    "loanAmount": 4, "term": 24, "emiAmount": 5, "contractNumber": "3402210045",
    "startDate": "2025-12-18T00:00:00.000", "endDate": "2027-12-18T00:00:00.000", "interest": 2.6,
    "interestPeriod": "month", "processingFee": 0, "norvikFee": 0, "totalInstallmentsCount": 24,
    "fullyPaidInstallmentsCount": 6,
    "installments": [{
      "type": "standard", "value": 6, "status": "unpaid", "statusV2": "upcoming",
      "date": "2026-12-18T00:00:00.000", "installmentNumber": 7, "totalNumberOfInstallments": 24,
      "paidAmount": 0, "repaymentDate": "2026-12-17T00:00:00.000",
      "installmentItems": [{ "label": "Gốc", "amount": 7, "typeCode": "p" }]
    }],
    "fees": [{ "label": "Phí", "value": 8 }], "repaymentData": ${repaymentData},
    "giftPaymentBanner": "conditionsFulfilled"
  }`,
  pendingActionsGet: `{
    "items": [
      { "id": "1", "type": "loanPending", "dataLoanPending": "scoring", "metadata": { "contractNumber": "1" } },
      { "id": "2", "type": "cuidPairing" }
    ]
  }`,
  v3UserInboxForUserGet: `{
    "pageSize": 20, "page": 1, "totalCount": 1,
    "items": [{
      "id": "1", "title": "A", "text": "B", "imageUrl": "https://images.test/1", "archived": false,
      "dateRead": "2026-12-18T08:00:00.000", "dateReceived": "2026-12-17T08:00:00.000", "categoryId": "c",
      "videoUrl": "https://videos.test/1", "externalMessageId": "e", "systemCode": "s"
    }]
  }`,
  v3UserInboxHasUnreadMessagesGet: 'true',
  v3UserInboxUnreadCountGet: '{ "count": 3, "categoryId": "c", "segment": "allUsers" }',
  userWidgetsGet: '{ "widgets": [{ "id": "loans" }] }',
  vnAccountValidationBankListGet: '[{ "bankCode": "01", "bankName": "A", "bankBranchSyncCode": "s" }]',
  vnAccountValidationValidateBankAccountPost: '{ "accountHolderName": "LE THI AN" }',
  bankAccountAccountsGet: `{
    "bankAccountInfoDtos": [{
      "bankCode": "01", "bankName": "A", "bankSynchronizationCode": "s", "bankBranchCode": "b",
      "bankBranchSynchronizationCode": "t", "district": "d", "micr": "m", "region": "r",
      "accountHolderName": "LE THI AN", "accountNumber": "1234567", "accountType": "savings"
    }]
  }`,
};

/**
 * Exports without `endpoints`, such as models and helper functions, add an empty object. `in`
 * throws on a primitive, so the index may export only objects and functions as values. With
 * `Object.assign` a later API replaces an earlier endpoint of the same name, so names have to be
 * unique across APIs for each to be tested.
 */
const endpoints = Object.assign(
  {},
  ...Object.values(selfcareapi).map((api) => ('endpoints' in api ? api.endpoints : {})),
) as Readonly<Record<string, Endpoint>>;

// Makes one test per sample, with the endpoint's name filled in for `%s`.
test.each(Object.entries(replies))('nothing of what %s answers is lost', (name, text) => {
  // An unknown name gives `undefined` here instead of throwing. The optional calls below pass that
  // on, and the test fails at the comparison.
  const reply = endpoints[name]?.table.reply;
  // A reply is either a codec or a wrapper that holds the codec under `raw`. `pendingActionsGet`
  // is the first kind and is used as it is; `v2LoansContractNumberCardOverviewDetailGet` is the
  // second and has to be unwrapped first.
  const codec = reply && ('raw' in reply ? reply.raw : reply);
  // Uses the HTTP library's own parser, not `JSON.parse`, so the codec gets its input from the
  // same module whose `stringifyJson` writes the result below.
  const read = codec?.fromJson(parseJson(text));
  // `toMatchObject` lets the result have more than the sample but not less. The second pending
  // action, which has only `id` and `type`, may thus come back with further fields, while a lost
  // `statusV2` or a changed amount fails. Without a codec, `?? null` yields the text `null`, which
  // matches no sample.
  expect(JSON.parse(stringifyJson(codec?.toJson(read) ?? null))).toMatchObject(JSON.parse(text));
});
