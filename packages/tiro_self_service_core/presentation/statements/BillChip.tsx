/*
 * Draws a bill's payment state as a chip: `billLooks` gives the theme and a text key, which is
 * then looked up in the localized texts.
 */
import { useL10n } from 'sarvo_l10n';
import { SimpleChip } from 'sarvo_ui';
import type { MonthlyBillPaymentState } from 'tiro_domain';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { billLooks } from './billTexts.ts';

/** Whether a bill is paid. */
export function BillChip({ state }: { readonly state: MonthlyBillPaymentState }) {
  const l10n = useL10n(L10nTiroSelfService);
  const { text, theme } = billLooks[state];
  return <SimpleChip theme={theme} label={l10n[text]} />;
}
