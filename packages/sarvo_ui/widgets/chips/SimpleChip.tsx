/*
 * Turns a label and a pair of colours into a `Tag` with the padding and corner of a chip.
 */
import type { Color } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { Tag } from './Tag.tsx';

/**
 * Spread into `Tag` as it is, so its field names must match the props there.
 */
export interface ChipTheme {
  readonly textColor: Color;
  readonly backgroundColor: Color;
}

interface SimpleChipProps {
  readonly theme: ChipTheme;
  readonly label: string;
  readonly testID?: string;
}

/** A small coloured status: paid, overdue, active. */
export function SimpleChip({ theme, label, testID }: SimpleChipProps) {
  return <Tag {...theme} text={label} padding={spacing.s} corner={radius.m} testID={testID} />;
}
