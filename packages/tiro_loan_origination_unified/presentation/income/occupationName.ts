/*
 * Turns an occupation type into display text: a fixed translation first, then the text of the
 * matching selection item, and an empty string if neither exists.
 */
import {
  type OccupationSelectionItem,
  type OccupationType,
  occupationTexts,
} from '../../domain/income/occupation.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

export function occupationName(
  type: OccupationType | undefined,
  occupations: readonly OccupationSelectionItem[],
): string {
  if (type === undefined) return '';
  const key = occupationTexts[type];
  if (key) return l10n[key];
  // The first item of that type wins.
  return occupations.find((it) => it.selectionItemType === type)?.text?.asLocalizedString() ?? '';
}
