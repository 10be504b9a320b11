/*
 * Sorts shops into a new list by name or distance, leaving the given list as it was; shops that
 * compare as equal keep their order.
 */
import type { Pos } from './Pos.ts';

export type PosSortType = 'nearest' | 'nameAz' | 'nameZa';

/**
 * Compares by character code, not by the rules of a language: "Z" comes before "a".
 */
const byName = (a: Pos, b: Pos) => Number(a.shopName > b.shopName) - Number(a.shopName < b.shopName);

const orders: Readonly<Record<PosSortType, (a: Pos, b: Pos) => number>> = {
  nearest: (a, b) => (a.distance ?? 0) - (b.distance ?? 0),
  nameAz: byName,
  nameZa: (a, b) => byName(b, a),
};

export const sortPoses = (poses: readonly Pos[], sortType: PosSortType): readonly Pos[] =>
  poses.toSorted(orders[sortType]);
