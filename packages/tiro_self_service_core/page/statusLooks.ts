/*
 * Pairs each status of an instalment with the text and the colour of its chip, in one table that
 * lists and pages share. It holds text keys rather than texts, so whoever renders a chip looks the
 * words up.
 */
import { type ChipTheme, chipThemes } from 'sarvo_ui';
import type { SelfServiceText } from '../cards/CardLook.ts';
import type { LoanInstallmentStatus } from '../products/loans/LoanDetail.ts';

export interface StatusLook {
  /**
   * The key can differ from the status: `late` reads `lateWord`, and `partiallyPaid` reads
   * `partial`.
   */
  readonly text: SelfServiceText;
  readonly theme: ChipTheme;
}

const { red, green, orange, blue } = chipThemes;

/** The chips of instalments. The last three are of accounts that are paid back in parts. */
export const statusLooks: Readonly<
  Record<LoanInstallmentStatus | 'booked' | 'late' | 'partiallyPaid', StatusLook>
> = {
  paid: { text: 'paid', theme: green },
  unpaid: { text: 'unpaid', theme: red },
  paymentHoliday: { text: 'paymentHoliday', theme: green },
  overdue: { text: 'overdue', theme: red },
  upcoming: { text: 'upcoming', theme: orange },
  waived: { text: 'waived', theme: green },
  freeInstallment: { text: 'freeInstallment', theme: blue },
  booked: { text: 'booked', theme: orange },
  late: { text: 'lateWord', theme: red },
  partiallyPaid: { text: 'partial', theme: blue },
};
