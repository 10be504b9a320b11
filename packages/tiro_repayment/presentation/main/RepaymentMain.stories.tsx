/*
 * Draws the repayment form in fixed states for Storybook, without a bloc or a back-end. Screen
 * lays the few fields that a story names over a complete starting state and passes the result to
 * RepaymentMainView. The callbacks do nothing, so a tap or typed text does not change the state
 * that is shown.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { useFocusNode } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import type { RepaymentMainState } from '../../application/main/RepaymentMainBloc.ts';
import { RepaymentMainView } from './RepaymentMainView.tsx';

const meta = { title: 'Repayment/Single screen', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Has no dpd, so its card shows the due date.
 */
const loan: RepaymentContract = {
  contractType: 'cel',
  loanContract: {
    contractNumber: '3402210031',
    loanType: 'cash',
    dueDate: parseDateTime('2027-01-13T00:00:00'),
    dueAmount: new Decimal(2_090_000),
    totalOutstandingDebt: new Decimal(45_980_000),
  },
};
/**
 * With dpd at 3 the card asks for payment now and needs no due date.
 */
const card: RepaymentContract = {
  contractType: 'rel',
  relContract: {
    accountNumber: '6300022100321',
    minimumDueAmount: new Decimal(24_000),
    totalAmountDue: new Decimal(475_000),
    dpd: 3,
  },
};
/**
 * Asks for a payment of at least 100,000, which the loan's 2,090,000 reaches and the 7,000 of the
 * last story does not.
 */
const voucher = {
  code: 'P1',
  title: 'Giảm giá 50k',
  imageUrl: '',
  description: '',
  minRepaymentAmount: new Decimal(100_000),
  discountAmount: new Decimal(50_000),
  dueDate: parseDateTime('2027-12-12T00:00:00Z'),
  isValid: true,
};

/**
 * A complete state, so that stories need to name just what differs. Two contracts are listed
 * because the button to change the contract shows from two on.
 */
const start: RepaymentMainState = {
  isLoading: false,
  isError: false,
  contracts: [loan, card],
  isShowNoLoan: false,
  selectedContract: loan,
  contractGone: undefined,
  selectedAmountOption: 'celDueAmount',
  selectedAmount: new Decimal(2_090_000),
  selectedPaymentMethod: undefined,
  selectedBank: undefined,
  selectedVoucher: undefined,
};

const act = () => {};

interface ScreenProps {
  readonly state?: Partial<RepaymentMainState>;
  readonly contract?: RepaymentContract;
}

/**
 * The spread is shallow: a field given by a story replaces the whole value from the start state.
 * The contract is a prop of its own, as in the view, so a story that shows the card passes it
 * separately.
 */
function Screen({ state, contract = loan }: ScreenProps) {
  return (
    <RepaymentMainView
      state={{ ...start, ...state }}
      contract={contract}
      banner={null}
      focusNode={useFocusNode()}
      hasVouchers
      onChangeContract={act}
      onPromiseToPay={act}
      onSelectOption={act}
      onTyped={act}
      onChangeVoucher={act}
      onDeleteVoucher={act}
      onChangeMethod={act}
      onProceed={act}
    />
  );
}

export const Loan: StoryObj = { render: () => <Screen /> };
export const Discounted: StoryObj = {
  render: () => <Screen state={{ selectedPaymentMethod: 'momo', selectedVoucher: voucher }} />,
};
/**
 * 7,000 lies below both the minimum due of 24,000 on the card and the 100,000 that the voucher
 * asks for.
 */
export const TooLittle: StoryObj = {
  render: () => (
    <Screen
      contract={card}
      state={{
        selectedAmountOption: 'customAmount',
        selectedAmount: new Decimal(7_000),
        selectedPaymentMethod: 'bankTransferQr',
        selectedVoucher: voucher,
      }}
    />
  ),
};
