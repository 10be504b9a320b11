import type { ScreenArguments } from 'sarvo_core';
import type { CodeValueModel } from './CodeValueModel.ts';

/** An address by the places that the back-end knows, the largest first. */
export interface AddressModel {
  readonly region?: CodeValueModel | undefined;
  readonly district?: CodeValueModel | undefined;
  readonly ward?: CodeValueModel | undefined;
}

/** Where somebody lives. */
export interface PostalAddress extends AddressModel {
  readonly streetName?: string | undefined;
  readonly houseNumber?: string | undefined;
}

/** What is searched for. "town" is the back-end's word for a ward. */
export type AddressType = 'region' | 'district' | 'town';

export interface AddressSearchArguments extends ScreenArguments {
  /** What the caller's form calls the kind of place. */
  readonly title: string;
  readonly addressType: AddressType;
  /** Districts are looked for in its region, wards in its district. */
  readonly address: AddressModel;
}

export interface FoundPlace {
  readonly place: CodeValueModel;
  /** With empty texts where the place has none. */
  readonly postOffice: CodeValueModel;
}
