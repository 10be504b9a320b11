/*
 * Shows the repayment screens in Storybook with made-up amounts. The `dial` helper keeps the
 * chosen amount in state and hands it to a drawing function, so the knob really turns; `emi` and
 * `lumar` build on it and differ by their starting amounts. The last story draws the choice of
 * payment mode, which needs no dial.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { type ReactElement, useState } from 'react';
import { ScrollView } from 'react-native';
import { now } from 'sarvo_shared_core';
import { PaymentModeView } from '../gateway/PaymentModeView.tsx';
import { EmiDialView } from '../products/emi/repay/EmiDialView.tsx';
import { readPayments } from '../products/emi/repay/emiPayments.ts';
import { LumarDialView } from '../products/lumar/repay/LumarDialView.tsx';

const meta = { title: 'Screens/Repayment by dial', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const money = (amount: number) => new Decimal(amount);

type Draw = (amount: Decimal, onChanged: (amount: Decimal) => void) => ReactElement;

const dial = (start: number, draw: Draw): StoryObj => ({
  // Has a name with a capital because it holds state like any component, and the lint rules for
  // hooks go by that.
  render: function Dialled() {
    const [amount, setAmount] = useState(money(start));
    return <ScrollView style={{ backgroundColor: 'white' }}>{draw(amount, setAmount)}</ScrollView>;
  },
});

/**
 * The checkpoints rise, and the last one equals the balance.
 */
const payments = readPayments({
  contractIdList: ['6500022106001'],
  currency: 'INR',
  actualBalance: money(36_958.48),
  chargedDate: now(),
  checkpoints: [
    { value: money(2598.73), type: 'minPayment' },
    { value: money(6236.96), type: 'lastMonthPayment' },
    { value: money(10_394.93), type: 'fullPayment' },
    { value: money(36_958.48), type: 'maxPayment' },
  ],
});
const emi = (start: number) =>
  dial(start, (amount, onChanged) => <EmiDialView {...{ payments, amount, onChanged }} onHistory={act} />);

/**
 * Each start falls in another range: 1200 is below the minimum of 2598.73, and 8000 lies between
 * last month's 6236.96 and the full payment of 10394.93.
 */
export const TooLittle = emi(1200);
export const Minimum = emi(2598.73);
export const MoreThanLastMonth = emi(8000);
export const All = emi(36_958.48);

/**
 * The overdue amount is also where the knob starts, so 0 opens the dial at the top.
 */
const lumar = (overdue: number) =>
  dial(overdue, (amount, onChanged) => (
    <LumarDialView
      {...{ amount, onChanged }}
      max={money(19_750)}
      outstanding={money(19_750.4)}
      overdue={money(overdue)}
      currency="INR"
      onHistory={act}
    />
  ));

export const CreditLine = lumar(0);
export const OverdueCreditLine = lumar(675);

export const WaysToPay: StoryObj = {
  render: () => (
    <PaymentModeView
      amount={money(2598.73)}
      currency="INR"
      mode="upi"
      onMode={act}
      onEdit={act}
      onPay={act}
      isSending={false}
    />
  ),
};
