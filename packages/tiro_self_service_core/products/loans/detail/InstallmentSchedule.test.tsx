/*
 * Renders the schedule with small made-up loans and checks the texts on screen: parts with equal
 * names, a missing list, and the short list against the whole one.
 */
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import type { LoanDetail } from '../LoanDetail.ts';
import { InstallmentSchedule } from './InstallmentSchedule.tsx';

const open = (loan: Partial<LoanDetail>) =>
  openScreen(<InstallmentSchedule loan={{ contractStatus: 'active', ...loan }} onToggle={() => {}} />);

test('of two fees with one name, both are shown', async () => {
  const fee = (amount: number) => ({ label: 'Phí', amount: new Decimal(amount) });
  await open({
    currency: 'VND',
    installments: [{ date: parseDateTime('2026-12-01'), installmentItems: [fee(1000), fee(2000)] }],
  });
  expect(screen.getAllByText('Phí')).toHaveLength(2);
});

// The count says 3 but the list is left out, which the schedule treats as empty.
test('a loan without instalments says so, and does not wait for them', async () => {
  await open({ totalInstallmentsCount: 3 });
  expect(screen.getByText(/chưa có giao dịch/)).toBeDefined();
});

test('a long schedule begins around the next instalment, and shows the others when asked', async () => {
  // Newest first: numbers 10 to 7 are unpaid and 6 to 1 are paid, so 7 is the next one due.
  const installments = Array.from({ length: 10 }, (_, index) => ({
    date: parseDateTime(`2026-${String(12 - index).padStart(2, '0')}-01`),
    status: index < 4 ? ('unpaid' as const) : ('paid' as const),
    installmentNumber: 10 - index,
    installmentItems: [],
  }));
  await open({ term: 10, installments });
  // parseInt reads the leading digits, so each text must begin with the instalment's number.
  const shown = () =>
    screen.getAllByText(/trong tổng số 10/).map((it) => Number.parseInt(it.textContent ?? '', 10));
  // Number 7 with two neighbours on either side.
  expect(shown()).toEqual([9, 8, 7, 6, 5]);
  await tap(screen.getByTestId('__allInstallments__'));
  expect(shown()).toHaveLength(10);
});
