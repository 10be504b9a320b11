import { Hono } from 'hono';
import {
  PaymentsApi,
  PaymentTransactionControllerApi,
  PhUloQrApi,
  RepaymentApi,
  VnRepaymentTxnApi,
} from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { customer } from '../Caller.ts';
import { accountDaysLate, accountDueDate, balance } from '../contracts/creditAccounts.ts';
import {
  dueAmount,
  dueDate,
  isOpen,
  loanDaysLate,
  loanStatus,
  outstanding,
  productName,
} from '../contracts/loans.ts';
import { serveApi, serveExamples } from '../serveApi.ts';
import { currency, exactly, onDay, vnd } from '../values.ts';
import { promises } from './promises.ts';
import { markPaid, ownRepayment, repaymentInfo, startRepayment } from './repayments.ts';

const contracts = serveApi(RepaymentApi, {
  getRepaymentContracts(_args, caller) {
    const { loans = [], accounts = [] } = caller.account ?? {};
    return {
      loanContracts: loans
        .filter((it) => isOpen(caller, it))
        .map((it) => ({
          contractNumber: it.contractNumber,
          contractType: 'CEL',
          loanType: it.type,
          contractStatus: loanStatus(caller, it),
          productImageUrl: it.picture && `${caller.origin}/image/${it.picture}/`,
          productName: productName(caller, it),
          dueDate: dueDate(caller, it),
          currency,
          dueAmount: exactly(dueAmount(caller, it)),
          totalOutstandingDebt: exactly(outstanding(caller, it).left),
          dpd: loanDaysLate(caller, it),
        })),
      revolvingContracts: accounts
        .filter((it) => it.end !== 'closed')
        .map((it) => ({
          accountNumber: it.accountNumber,
          accountStatus: 'active',
          contractType: 'REL',
          contractStatus: 'active',
          currency,
          minimumDueAmount: vnd(balance(caller, it).minimum),
          totalAmountDue: vnd(balance(caller, it).due),
          dueDate: accountDueDate(caller, it),
          kubProductType: it.kind === 'bnpl' ? 'BNPL' : it.kind.toUpperCase(),
          dpd: accountDaysLate(caller, it),
          outstandingBalance: vnd(balance(caller, it).spent),
        })),
    };
  },
  getVirtualAccountV2: ({ contractNumber, minAmount }, caller) => ({
    responseCode: '1',
    responseMessage: 'OK',
    data: {
      accountName: 'CONG TY TAI CHINH',
      bankName: 'Ngân hàng Sông Hồng',
      bankBranch: 'Hội sở',
      virtualAccountNumber: `9018${contractNumber}`,
      qrCode: `${caller.origin}/image/qr-${contractNumber}-${minAmount}/`,
    },
  }),
});

const transactions = serveApi(VnRepaymentTxnApi, {
  createViettelRepaymentTransaction({ body }, caller) {
    const returnUrl = body.returnUrl && decodeURIComponent(body.returnUrl);
    const { repaymentInfo, page } = startRepayment(caller, 'viettel', body.repaymentInfo, returnUrl);
    return { repaymentInfo, paymentUrl: page };
  },
  createOnepayRepaymentTransaction({ body }, caller) {
    const returnUrl = body.returnUrl && decodeURIComponent(body.returnUrl);
    const { repaymentInfo, page } = startRepayment(caller, 'onepay', body.repaymentTransaction, returnUrl);
    return { repaymentInfo, paymentUrl: page };
  },
  createVnpayRepaymentTransaction({ body }, caller) {
    const { repaymentInfo, page } = startRepayment(caller, 'vnpay', body);
    return { repaymentInfo, paymentUrl: page };
  },
  createShopeepayRepaymentTransaction({ body }, caller) {
    const { repaymentInfo, page } = startRepayment(caller, 'shopeepay', body.repaymentInfo, body.returnUrl);
    return { repaymentInfo, redirectUrl: page };
  },
  createMomoRepaymentTransaction({ body }, caller) {
    const { repaymentInfo, page } = startRepayment(
      caller,
      'momo',
      body.repaymentTransaction,
      body.callbackUrl,
    );
    return { repaymentInfo, target: page, qrCode: page };
  },
  createZalopayRepaymentTransaction({ body }, caller) {
    const { repaymentInfo } = startRepayment(caller, 'zalopay', body.repaymentInfo);
    return { repaymentInfo, zpTransToken: repaymentInfo.kubTransactionId, appId: 2553 };
  },
  createMocaRepaymentTransaction({ body }, caller) {
    const { repaymentInfo } = startRepayment(caller, 'moca', body.repaymentInfo);
    return {
      repaymentInfo,
      request: repaymentInfo.kubTransactionId,
      partnerTxID: repaymentInfo.partnerTransactionId,
    };
  },
  getRepaymentTransaction: ({ transactionId }, caller) => repaymentInfo(ownRepayment(caller, transactionId)),
  cancelTransaction({ transactionId }, caller) {
    ownRepayment(caller, transactionId).status = 'Cancelled';
  },
  mocaConfirmPayment({ body }, caller) {
    const repayment = ownRepayment(caller, body.transactionId);
    if (repayment.status !== 'InProgress' || body.code !== `agreed-${repayment.id}`) throw refusal(400);
    markPaid(caller.world, repayment);
    return repaymentInfo(repayment);
  },
  mocaUpdateFailedStatus({ body }, caller) {
    ownRepayment(caller, body.transactionId).status = 'Failed';
  },
  updateMocaCodeVerifier({ body }, caller) {
    ownRepayment(caller, body.transactionId);
  },
});

/** What the bill payment's SDK gave the app. */
function readOrder(data: string): { orderId?: unknown } {
  try {
    return JSON.parse(Buffer.from(data, 'base64').toString());
  } catch {
    throw refusal(400);
  }
}

const bills = serveApi(PaymentTransactionControllerApi, {
  savePaymentV2({ body: { transactionData = '' } }, caller) {
    customer(caller);
    const { orderId } = readOrder(transactionData);
    return {
      id: String(orderId),
      total: vnd(100_000),
      currencyCode: currency,
      transactionNo: String(orderId),
      provider: 'Payoo',
      service: 'Nạp tiền điện thoại',
      status: 'SUCCESS',
      processedDate: onDay(caller.world, 0),
    };
  },
});

const gateway = serveApi(PaymentsApi, {
  paymentsPost({ body }, caller) {
    const { contractId: [contractNumber] = [], value = {} } = body ?? {};
    const order = { contractNumber, amount: value.amount, currencyCode: value.currency };
    const { repaymentInfo } = startRepayment(caller, 'payu', order);
    const hash = (name: string) => `${name}-${repaymentInfo.kubTransactionId}`;
    return {
      environment: 'TEST',
      hashDetails: {
        vasMobileSdkHash: hash('vas'),
        paymentMobileSdkHash: hash('sdk'),
        paymentHash: hash('payment'),
      },
      payUDetails: [{ txnId: repaymentInfo.kubTransactionId, key: btoa('local-merchant') }],
      redirectUrls: {
        rejectedRedirect: `${caller.origin}/pay/rejected`,
        approvedRedirect: `${caller.origin}/pay/approved`,
        cancelledRedirect: `${caller.origin}/pay/cancelled`,
      },
    };
  },
});

export const paymentRoutes = new Hono<SandboxEnv>()
  .route('/', contracts)
  .route('/', transactions)
  .route('/', promises)
  .route('/', bills)
  .route('/', gateway)
  .route('/', serveExamples(PhUloQrApi));
