import type { ScreenArguments } from 'sarvo_core';
import type { Filter } from 'sarvo_shared_core';

/** The screen closes with the filters as the customer applied them, or with nothing. */
export interface FilterScreenArguments extends ScreenArguments {
  readonly filters: readonly Filter[];
}
