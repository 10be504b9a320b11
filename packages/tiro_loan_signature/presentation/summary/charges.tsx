/*
 * Turns fees and services into rows for a section, or into a list item of their own. Both ways
 * take the name from nameOf, so a charge is called the same wherever it appears.
 */
import type { Decimal } from 'decimal.js';
import type { ElementProps } from 'dynamic_forms/rendering';
import { ExtendedInfoListItem } from 'sarvo_ui';
import { LoanSignatureFee, type LoanSignatureVas } from '../../domain/summary/charges.ts';
import { moneyIn } from '../shared/figures.ts';
import type { InfoRow } from './infoRows.tsx';

type Charge = LoanSignatureFee | LoanSignatureVas;

/**
 * An empty label counts as none. A fee then goes by its code, such as F1; a service, or a fee
 * without a code, gets the dash.
 */
const nameOf = (charge: Charge) => charge.label || (charge instanceof LoanSignatureFee && charge.code) || '—';

export const chargeRows = (charges: readonly Charge[], write: (amount: Decimal) => string): InfoRow[] =>
  charges.map((charge) => [nameOf(charge), write(charge.amount)]);

/** Where the back-end puts it beside the sections, in place of into one. */
export const ChargeView = ({ element }: ElementProps<Charge>) => (
  <ExtendedInfoListItem title={nameOf(element)} value={moneyIn('')(element.amount)} />
);
