import { tidy } from 'sarvo_shared_core';
import type { AddressType, CodeValueModel, PostalAddress } from 'tiro_domain';
import { cardRules, failuresOf } from './fieldRules.ts';

export type AddressField = keyof PostalAddress;

/** The places of an address, the largest first, with what the back-end calls them. */
export const placeFields = {
  region: 'region',
  district: 'district',
  ward: 'town',
} as const satisfies Partial<Record<AddressField, AddressType>>;
export type PlaceField = keyof typeof placeFields;

/** A place that was only read has no code until the customer finds it in the lists. */
export const isChosen = (place?: CodeValueModel): boolean => !!place?.code && !!place.value;

/** In another place, the smaller ones are others too, and are chosen anew. */
export function withPlace(address: PostalAddress, field: PlaceField, place: CodeValueModel): PostalAddress {
  if (place.code && place.code === address[field]?.code) return { ...address, [field]: place };
  const { streetName, houseNumber, region, district } = address;
  const larger = { region: {}, district: { region }, ward: { region, district } }[field];
  return { streetName, houseNumber, ...larger, [field]: place };
}

/** Whether neither card nor customer has said anything there. */
export function isEmpty(address: PostalAddress, field: AddressField): boolean {
  const said = address[field];
  return !(typeof said === 'object' ? said.value : said);
}

export const isEmptyAddress = (address: PostalAddress): boolean =>
  (Object.keys(address) as AddressField[]).every((field) => isEmpty(address, field));

/** What is missing or wrong in an address. */
export function addressProblemsOf(address: PostalAddress): ReadonlySet<AddressField> {
  const { houseNumber, streetName } = cardRules;
  return failuresOf<AddressField>({
    region: isChosen(address.region),
    district: isChosen(address.district),
    ward: isChosen(address.ward),
    houseNumber: houseNumber(tidy(address.houseNumber ?? '')),
    streetName: streetName(tidy(address.streetName ?? '')),
  });
}
