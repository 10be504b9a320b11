import type { Range, Thumb } from './Range.ts';

/** What the platform's controls need to move the thumbs that are drawn. */
export interface RangeThumbsProps {
  readonly bounds: Range;
  readonly values: Range;
  readonly step: number;
  readonly label: string;
  /** A value as it is read out. */
  readonly format: (value: number) => string;
  readonly onMove: (thumb: Thumb, value: number) => void;
  readonly onEnd: (thumb: Thumb, value: number) => void;
}
