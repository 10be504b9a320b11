/*
 * Asks how the loan is to be paid out and refuses answers that do not fit. The element puts
 * selectedType and the fields of details on the form; complaints reads them back from the flow and
 * returns at most one complaint, for the first rule that fails. Later newContract calls payoutOf,
 * which reads the same fields for the stored loan. With no method chosen, as when the step is
 * skipped for VCC, payoutOf returns an empty object.
 */
import { type Loan, payoutWays } from '../../customers/Contract.ts';
import banks from '../../selfcare/payments/banks.json' with { type: 'json' };
import { branches } from '../../selfcare/payments/indianBanks.ts';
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

/**
 * Each entry becomes one text of code, name and branch code joined by commas, since includes would
 * not match two separate arrays with equal contents. isBankKnown joins the customer's three fields
 * in the same order, so a right name with another bank's code finds nothing.
 */
const knownBanks = [
  ...banks.map((it) => [it.bankCode, it.bankName, it.bankBranchSyncCode]),
  ...branches.map(({ bank }) => [bank?.bankDetails?.code, bank?.bankDetails?.name, bank?.syncCode]),
].map(String);

/** Money for a bank whose code is another's would be lost. */
const isBankKnown = ({ get }: Flow): boolean =>
  knownBanks.includes(
    String([get(details.bankCode), get(details.bankName), get(details.bankBranchSyncCode)]),
  );

/** The reference that the bank gave for the card, not the card's own number. */
const isCardKnown = ({ get }: Flow): boolean => {
  // R, two to four digits, then the four that count: R123456 gives 3456, and truncatedPan must end
  // in 3456. A missing or differently shaped reference gives undefined, and the card is not known.
  const lastDigits = get(details.cardReferenceNumber)?.match(/^R\d{2,4}(\d{4})$/)?.[1];
  return lastDigits !== undefined && (get(details.truncatedPan)?.endsWith(lastDigits) ?? false);
};

function complaints(flow: Flow): readonly Complaint[] {
  const type = flow.get(selectedType);
  if (!type) return [[selectedType, 'Vui lòng chọn phương thức', 'Please choose a method']];
  // Exactly 20,000,000 may still be paid in cash.
  if (type === 'cash' && amountOf(flow) > mostCash)
    return [[selectedType, 'Tiền mặt chỉ đến 20.000.000 ₫', 'Cash is paid out up to 20.000.000 ₫']];
  if (type !== 'bankAccount' && type !== 'cardAccount') return [];
  if (!isBankKnown(flow)) return [[details.bankName, 'Không có ngân hàng này', 'There is no such bank']];
  // For a bank account an entered number is enough, while a card must pass isCardKnown. Both need
  // the holder's name as well, and the complaint lands on the number field of the chosen method.
  const isVerified = type === 'cardAccount' ? isCardKnown(flow) : flow.get(details.accountNumber);
  if (isVerified && flow.get(details.accountHolderName)) return [];
  const number = type === 'cardAccount' ? details.cardNumber : details.accountNumber;
  return [[number, 'Tài khoản chưa được xác thực', 'The account is not verified']];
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
  // Without a mode this is undefined, and spreading undefined into the element adds nothing.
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
