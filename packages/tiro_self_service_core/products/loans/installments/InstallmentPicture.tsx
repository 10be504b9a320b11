/*
 * Maps each instalment status to a small picture, with a badge for some.
 */
import { drawnFrom, picture } from 'sarvo_ui';
import type { LoanInstallmentStatus } from '../LoanDetail.ts';

/**
 * Typed by status, so the keys here must match LoanInstallmentStatus.
 */
const drawn = drawnFrom<LoanInstallmentStatus>({
  paid: picture('receipt', { badge: 'check' }),
  unpaid: picture('receipt'),
  paymentHoliday: picture('umbrella'),
  overdue: picture('receipt', { badge: 'cross' }),
  upcoming: picture('receipt', { badge: 'alert' }),
  waived: picture('gift', { badge: 'check' }),
  freeInstallment: picture('gift'),
});

interface InstallmentPictureProps {
  /**
   * Undefined is drawn as 'unpaid', a plain receipt without a badge.
   */
  readonly status: LoanInstallmentStatus | undefined;
}

/** Shows at a glance whether an instalment is paid. */
export const InstallmentPicture = ({ status = 'unpaid' }: InstallmentPictureProps) => drawn(status, 32);
