import { useL10n } from 'sarvo_l10n';
import { SimpleChip } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { MonthlyBillPaymentState } from '../products/lumar/LumarAccount.ts';
import { billLooks, monthlyBillLooks } from './billTexts.ts';

interface BillChipProps {
  readonly state: MonthlyBillPaymentState;
  readonly looks?: typeof billLooks | typeof monthlyBillLooks;
}

/** Whether a bill is paid. */
export function BillChip({ state, looks = billLooks }: BillChipProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { text, theme } = looks[state];
  return <SimpleChip theme={theme} label={l10n[text]} />;
}

export const MonthlyBillChip = ({ state }: Pick<BillChipProps, 'state'>) => (
  <BillChip state={state} looks={monthlyBillLooks} />
);
