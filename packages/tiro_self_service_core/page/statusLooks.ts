import { argb, type ChipTheme } from 'sarvo_ui';
import type { LoanInstallmentStatus } from 'tiro_domain';
import type { SelfServiceText } from '../cards/CardLook.ts';

export interface StatusLook {
  readonly text: SelfServiceText;
  readonly theme: ChipTheme;
}

const theme = (textColor: number, backgroundColor: number): ChipTheme => ({
  textColor: argb(textColor),
  backgroundColor: argb(backgroundColor),
});

/** The colours of chips that tell how something stands. */
export const chipThemes = {
  red: theme(0xffbd0811, 0xfffff2f3),
  green: theme(0xff14810a, 0xffd1efe3),
  orange: theme(0xffa94800, 0xfffff3e0),
  blue: theme(0xff006fc2, 0xffe5f3fb),
  grey: theme(0xff666666, 0xffededed),
} as const;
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
