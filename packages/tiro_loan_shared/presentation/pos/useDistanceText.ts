/*
 * Turns a distance in metres into a text in the customer's language.
 */
import { useL10n } from 'sarvo_l10n';
import { localDecimal } from 'sarvo_shared_core';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

const aKilometre = 1000;

/** "cách 1,3 km", or nothing where the distance is not known. */
export function useDistanceText(): (distance: number | undefined) => string | undefined {
  const l10n = useL10n(L10nTiroLoanShared);
  // Up to and including 1000 it stays in metres. Above that it is rounded to tenths: 2960 gives
  // 29.6, then 30, then "3.0".
  return (distance) => {
    if (distance === undefined) return undefined;
    if (distance <= aKilometre) return l10n.distanceAwayM(Math.round(distance));
    return l10n.distanceAwayKm(localDecimal((Math.round(distance / 100) / 10).toFixed(1)));
  };
}
