import { record } from 'sarvo_bloc';

/** A filter's identity, whatever the letter case. */
export class FilterId {
  readonly value: string;

  constructor(value: string) {
    this.value = value;
  }

  equals(other: FilterId): boolean {
    return String(this) === String(other);
  }

  toString(): string {
    return this.value.toLowerCase();
  }
}

/** A slider with two thumbs, a list to tick in, or a single choice. */
type FilterType = 'range' | 'multi' | 'single';

/** One entry to choose. */
export interface FilterItem {
  readonly id: string;
  readonly label?: string | undefined;
  readonly count?: number | undefined;
  readonly imageUrl?: string | undefined;
  readonly iconUrl?: string | undefined;
  readonly min?: number | undefined;
  readonly max?: number | undefined;
  readonly selected?: boolean | undefined;
}

/** One way to narrow a list. */
export interface Filter {
  readonly id: FilterId;
  readonly quickFilter?: boolean | undefined;
  readonly imageUrl?: string | undefined;
  readonly iconUrl?: string | undefined;
  readonly label?: string | undefined;
  readonly filterType?: FilterType | undefined;
  /** What the customer chose of a range. */
  readonly min?: number | undefined;
  readonly max?: number | undefined;
  /** The whole range. */
  readonly initialMin?: number | undefined;
  readonly initialMax?: number | undefined;
  readonly divisions?: number | undefined;
  readonly items: readonly FilterItem[];
}

export const FilterItem = (fields: FilterItem): FilterItem => record('FilterItem', fields);
export const Filter = (fields: Filter): Filter => record('Filter', fields);
