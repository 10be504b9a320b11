import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { Hono } from 'hono';
import { toIsoText } from 'sarvo_shared_core/DateTime';
import { VnKivoPaymentApi, VnQrApi } from 'selfcareapi';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { type Caller, customer } from '../Caller.ts';
import { balance } from '../contracts/creditAccounts.ts';
import { serveApi } from '../serveApi.ts';
import { currency, onDay, vnd } from '../values.ts';

const amountOf = (amount: number) => ({ amount: vnd(amount), currency });

/** What is left to pay later with. */
function availableLimit(caller: Caller, contractNumber?: string): number {
  const account = customer(caller).accounts?.find((it) => it.accountNumber === contractNumber);
  return account ? account.limit - balance(caller, account).spent : 0;
}

function offer({ world }: Caller, amount: number, term: number) {
  const interestRate = term > 3 ? 0.02 : 0;
  const total = amount * (1 + interestRate * term);
  return {
    code: `KIVO${term}`,
    tenor: { number: term, unit: 'MONTH' },
    interestRate,
    differenceAmount: vnd(total - amount),
    finalAmount: amountOf(amount),
    downPayment: amountOf(0),
    monthlyInstallmentAmount: amountOf(total / term),
    totalLoanAmount: amountOf(total),
    installmentPlans: Array.from({ length: term }, (_, index) => ({
      order: index + 1,
      dueDate: toIsoText(onDay(world, 0, index + 1)),
      installmentAmount: vnd(total / term),
      interestAmount: vnd((total - amount) / term),
      principalAmount: vnd(amount / term),
    })),
  };
}

const orderAmount = 1_290_000;

/** An order's number says what became of it. */
function fateOf(transactionId: string) {
  if (transactionId.startsWith('EXPIRED')) {
    return { transactionStatus: 'DENIED', reasonCode: 'TRANSACTION_EXPIRED' };
  }
  return { transactionStatus: transactionId.startsWith('PAID') ? 'DONE' : 'CREATED' };
}

const transactions = serveApi(VnQrApi, {
  getKivoOffers({ body: { flowId = randomUUID(), finalAmount } }, caller) {
    const amount = finalAmount.amount ?? new Decimal(0);
    return { flowId, offers: [3, 6].map((term) => offer(caller, amount.toNumber(), term)) };
  },
  getKivoTransactionDetail: ({ transactionId }, caller) => ({
    transactionId: String(transactionId),
    ...fateOf(String(transactionId)),
    finalAmount: amountOf(orderAmount),
    originalFinalAmount: amountOf(orderAmount),
    partnerOrderId: `DH${transactionId}`,
    customerFullName: customer(caller).firstName,
    merchantName: 'Gia dụng Nhà Mình',
    sellers: [{ sellerName: 'Gia dụng Nhà Mình' }],
  }),
});

export const qrRoutes = new Hono<SandboxEnv>().route('/', transactions).route(
  '/',
  serveApi(VnKivoPaymentApi, {
    checkKivoPaymentEligibility({ body: { contractNumber, finalAmount } }, caller) {
      const limit = availableLimit(caller, contractNumber);
      const isPaymentEligible = limit >= (finalAmount.amount?.toNumber() ?? 0);
      return { availableLimit: amountOf(limit), isPaymentEligible };
    },
  }),
);
