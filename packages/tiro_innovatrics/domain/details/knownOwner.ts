import { toFullName } from 'sarvo_shared_core';
import type { IdCardFormModel } from 'tiro_domain';
import { isEmptyAddress } from './address.ts';
import type { CustomerAddressInfoModel, CustomerNameInfoModel } from './KnownPerson.ts';

/** What the lender knows of the customer whose card it is. The rest stays as it was read. */
export function knownOwner(
  name: CustomerNameInfoModel | undefined,
  address: CustomerAddressInfoModel | undefined,
): Partial<Pick<IdCardFormModel, 'fullName' | 'secondAddress'>> {
  const fullName = name && toFullName(name);
  const { region, district, town: ward, street: streetName, house: houseNumber } = address ?? {};
  const secondAddress = { region, district, ward, streetName, houseNumber };
  return {
    ...(fullName && { fullName }),
    ...(!isEmptyAddress(secondAddress) && { secondAddress }),
  };
}
