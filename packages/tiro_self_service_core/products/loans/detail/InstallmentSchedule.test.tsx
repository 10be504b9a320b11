import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { openScreen } from 'sarvo_ui_components/testing';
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

test('a loan without instalments says so, and does not wait for them', async () => {
  await open({ totalInstallmentsCount: 3 });
  expect(screen.getByText(/chưa có giao dịch/)).toBeDefined();
});
