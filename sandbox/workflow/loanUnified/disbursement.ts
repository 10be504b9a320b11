import { type Loan, payoutWays } from '../../customers/Contract.ts';
import { oneOf, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Complaint, Step } from '../Journey.ts';
import { amountOf } from './loanTerms.ts';

const selectedType = oneOf('DisbursementType', payoutWays);
const details = {
  accountHolderName: text(),
  accountNumber: text(),
  bankBranchSyncCode: text(),
  bankCode: text(),
  bankName: text(),
  cardIssuerName: text(),
  cardNumber: text(),
  cardReferenceNumber: text(),
  truncatedPan: text(),
};

const mostCash = 20_000_000;

function complaints(flow: Flow): readonly Complaint[] {
  const type = flow.get(selectedType);
  if (!type) return [[selectedType, 'Vui lòng chọn phương thức', 'Please choose a method']];
  if (type === 'cash' && amountOf(flow) > mostCash)
    return [[selectedType, 'Tiền mặt chỉ đến 20.000.000 ₫', 'Cash is paid out up to 20.000.000 ₫']];
  const needed = { bankAccount: details.accountNumber, cardAccount: details.cardReferenceNumber };
  const proof = type === 'bankAccount' || type === 'cardAccount' ? needed[type] : undefined;
  return !proof || (flow.get(proof) && flow.get(details.accountHolderName))
    ? []
    : [[proof, 'Tài khoản chưa được xác thực', 'The account is not verified']];
}

/** How the customer chose to get the money. A card has none. */
export function payoutOf({ get }: Flow): Pick<Loan, 'paidOutBy' | 'bankAccount'> {
  const paidOutBy = get(selectedType);
  if (!paidOutBy) return {};
  if (paidOutBy !== 'bankAccount') return { paidOutBy };
  const bankAccount = {
    holder: get(details.accountHolderName) ?? '',
    number: get(details.accountNumber) ?? '',
    bank: get(details.bankName) ?? '',
  };
  return { paidOutBy, bankAccount };
}

/** For some, another firm or the customer's own word has to show that the account is theirs. */
function accountCheckOf({ id, customer }: Flow) {
  const mode = customer.application?.accountCheck;
  const check = { '@name': 'bankValidation', applicationCode: id, loanType: 'LoanType.cashLoan', mode };
  return mode && { bankValidation: check };
}

/** Customers say where the money goes. A card comes by itself. */
export const disbursement: Step = {
  id: 'disbursement',
  isNeeded: ({ initData }) => initData.productType !== 'VCC',
  element: (flow) => ({
    '@name': 'disbursementMethod',
    id: 'disbursement',
    ...details,
    contractCode: flow.id,
    phoneNumber: flow.customer.phoneNumber,
    selectedType,
    ...accountCheckOf(flow),
  }),
  check: complaints,
};
