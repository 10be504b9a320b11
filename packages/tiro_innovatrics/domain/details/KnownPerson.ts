/*
 * Describes what the lender holds on a customer, a name in parts and an address. `knownOwner`
 * turns both into card form fields, where `town`, `street` and `house` become `ward`, `streetName`
 * and `houseNumber`.
 */
import type { CodeValueModel } from 'tiro_domain';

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
