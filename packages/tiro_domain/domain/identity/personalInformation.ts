import type { CodeValueModel } from './CodeValueModel.ts';

/** The customer's name as found by identity number. */
export interface PifFullNameResponseModel {
  readonly data?: CustomerNameInfoModel | undefined;
  readonly statusCode?: number | undefined;
  readonly statusMessage?: string | undefined;
}

export interface CustomerNameInfoModel {
  readonly firstName?: string | undefined;
  readonly middleName?: string | undefined;
  readonly lastName?: string | undefined;
}

/** The customer's address as found by identity number. */
export interface PifAddressResponseModel {
  readonly data?: CustomerAddressInfoModel | undefined;
}

export interface CustomerAddressInfoModel {
  readonly region?: CodeValueModel | undefined;
  readonly district?: CodeValueModel | undefined;
  readonly town?: CodeValueModel | undefined;
  readonly street?: string | undefined;
  readonly house?: string | undefined;
}

/** One page of places found by name. */
export interface AddressSearchModel {
  readonly data: readonly CodeValueModel[];
  /** One for each place, in the same order; with empty texts where a place has none. */
  readonly postOffices: readonly CodeValueModel[];
  readonly pageNumber?: number | undefined;
  readonly totalRecords?: number | undefined;
}
