import type { DeliveryAddressDto } from 'selfcareapi/cardContracts';

/** "12, Lê Lợi, Bến Nghé, Quận 1, TP. Hồ Chí Minh, Việt Nam" */
export const toPostalAddress = ({ postalAddress: it = {} }: DeliveryAddressDto): string =>
  [it.houseNumber, it.street, it.townName, it.districtName, it.regionName, it.countryName]
    .filter(Boolean)
    .join(', ');
