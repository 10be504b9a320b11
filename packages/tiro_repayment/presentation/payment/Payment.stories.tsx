/*
 * Shows the views of a payment in Storybook, from the summary through the wait to the receipt,
 * along with both kinds of bank transfer. The views get fixed data and handlers that do nothing,
 * so no bloc, navigator or back-end is needed.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { Temporal } from 'temporal-polyfill';
import type { RepaymentContract } from 'tiro_domain';
import { BankTransferQrView } from '../transfer/BankTransferQrView.tsx';
import { BankTransferView } from '../transfer/BankTransferView.tsx';
import { PaymentSummaryView } from './PaymentSummaryView.tsx';
import { PaymentVeil } from './PaymentVeil.tsx';
import { PaymentWaitView } from './PaymentWaitView.tsx';
import { ReceiptView } from './ReceiptView.tsx';

const meta = { title: 'Repayment/Payment' } satisfies Meta;
export default meta;

/**
 * The contract number returns in the summary and the receipt, so that the stories tell of one and
 * the same loan.
 */
const contract: RepaymentContract = {
  contractType: 'cel',
  loanContract: { contractNumber: '3402210045', dueAmount: new Decimal(1_735_000) },
};
/**
 * Equal to the contract's due amount, as if the customer paid exactly what is due.
 */
const amount = new Decimal(1_735_000);
const phoneNumber = '0900000002';
/**
 * Stands in for the required handlers; pressing a button in a story changes nothing.
 */
const ignore = () => {};

/**
 * Kept apart because two stories use it: once alone and once beneath the veil.
 */
const summary = (
  <PaymentSummaryView
    numberTitle="Số hợp đồng"
    contractNumber="3402210045"
    paymentOption="Momo"
    {...{ amount, phoneNumber }}
    onConfirm={ignore}
    onCancel={ignore}
  />
);

export const Summary: StoryObj = { render: () => summary };

/**
 * The veil wraps the summary, so the story shows the message together with what it covers.
 */
export const Opening: StoryObj = {
  render: () => (
    <PaymentVeil isShown message="Momo Kết nối cổng thanh toán">
      {summary}
    </PaymentVeil>
  ),
};

/**
 * The date is a fixed plain one, without a time zone, so the receipt looks the same on any day and
 * machine.
 */
export const Receipt: StoryObj = {
  render: () => (
    <ReceiptView
      contractNo="3402210045"
      provider="Momo"
      transactionNo="P96413916"
      date={Temporal.PlainDateTime.from('2027-01-05T14:07:09')}
      {...{ amount, phoneNumber }}
      onCopied={ignore}
      onDone={ignore}
    />
  ),
};

export const Waiting: StoryObj = {
  render: () => <PaymentWaitView status="inprogress" onAskAgain={ignore} onLeave={ignore} />,
};

/**
 * Differs from the story before it only in the status.
 */
export const WaitedTooLong: StoryObj = {
  render: () => <PaymentWaitView status="timeout" onAskAgain={ignore} onLeave={ignore} />,
};

/**
 * The account has just a name and a number, which shows the view with nothing to draw a code from.
 */
export const TransferWithoutCode: StoryObj = {
  render: () => (
    <BankTransferQrView
      {...{ contract, amount }}
      account={{ accountName: 'CONG TY TAI CHINH', virtualAccountNumber: '90183402210045' }}
      onCopied={ignore}
      onSave={ignore}
      onShare={ignore}
      onDone={ignore}
    />
  ),
};

export const TransferToTheLender: StoryObj = {
  render: () => (
    <BankTransferView
      contract={contract}
      account={{ holder: 'Tarvel', bank: 'Vietinbank', number: '100000000000' }}
      onNumberCopied={ignore}
      onContentCopied={ignore}
      onDone={ignore}
    />
  ),
};
