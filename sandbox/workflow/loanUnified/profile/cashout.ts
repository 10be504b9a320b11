/*
 * Builds two like parts of the form, for money that moves by an account or at a counter. Both come
 * from method, and each call makes its own fields, so an account entered for cashoutMethod does
 * not fill in repaymentMethod.
 */
import banks from '../../../selfcare/payments/banks.json' with { type: 'json' };
import { oneOf, text } from '../../Field.ts';
import { section } from './section.ts';

const partners = ['Bưu điện Sao Mai', 'Siêu thị Hoa Sen', 'Tiệm vàng Kim Liên'];

const types = ['overTheCounter', 'autoDebit', 'creditToMyAccount'] as const;

/** By an account, or at a counter. */
function method(name: string, bankList: readonly { bankName: string; bankBranchSyncCode: string }[]) {
  const accountName = text();
  const accountNumber = text();
  const fields = {
    accountName,
    accountNumber,
    selectedBankName: text(),
    selectedSyncCode: text(),
    selectedType: oneOf('RepaymentCashoutType', types),
  };
  const items = bankList.map((it) => ({ '@name': 'bankListItem', ...it }));
  const others = partners.map((bankName, index) => ({
    '@name': 'bankListItem',
    bankName,
    bankBranchSyncCode: `P${index}`,
  }));
  // Just cashoutMethod carries the counters, coded P0 to P2 by position; for the other name,
  // spreading false adds nothing. An empty account number passes this check, 12a4 does not.
  return section(
    name,
    { ...fields, bankList: items, ...(name === 'cashoutMethod' && { overTheCounterBankList: others }) },
    ({ get }) =>
      /\D/.test(get(accountNumber) ?? '')
        ? [[accountNumber, 'Số tài khoản chỉ gồm chữ số', 'An account number has digits only']]
        : [],
  );
}

const listed = banks.map(({ bankName, bankBranchSyncCode }) => ({ bankName, bankBranchSyncCode }));

export const cashoutMethod = method('cashoutMethod', listed);
export const repaymentMethod = method('repaymentMethod', listed);
