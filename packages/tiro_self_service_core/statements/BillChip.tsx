/*
 * Draws a bill's payment state as a chip. `billLooks` gives the theme and a text key for the
 * state, and the key is then looked up in the current translations.
 */
import { useL10n } from 'sarvo_l10n';
import { SimpleChip } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { MonthlyBillPaymentState } from '../products/lumar/LumarAccount.ts';
import { billLooks } from './billTexts.ts';

interface BillChipProps {
  readonly state: MonthlyBillPaymentState;
}

/** Whether a bill is paid. */
export function BillChip({ state }: BillChipProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { text, theme } = billLooks[state];
  return <SimpleChip theme={theme} label={l10n[text]} />;
}
