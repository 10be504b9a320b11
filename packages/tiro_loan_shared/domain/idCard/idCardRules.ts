/*
 * Translates between the identity card in a form and the model that screens work with. `read`
 * turns the form's date-times into days and its code elements into `CodeValueModel`s. `write` goes
 * the other way and returns a list of changes without applying them, so the caller has to pass
 * them to the form. Addresses take the same route through `readAddress` and `writeAddress`.
 */
import { changeOf, type ValueChange } from 'dynamic_forms';
import type { DateTime } from 'sarvo_shared_core';
import { CodeValueModel, type IdCardFormModel, type PostalAddress } from 'tiro_domain';
import type { Address } from '../elements/Address.ts';
import type { CodeValue } from '../elements/CodeValue.ts';
import type { StepRules } from '../StepRules.ts';
import { IdCard } from './IdCard.ts';

/** Whichever way the customer comes to the values, the form gets them like this. */
export const idCardRules: StepRules<IdCard, IdCardFormModel> = {
  Type: IdCard,
  read: (card) => ({
    uploadedImageId: card.image.imageId ?? '',
    idNumber: card.idNumber,
    fullName: card.name,
    gender: card.gender,
    dateOfBirth: dayOf(card.dateOfBirth),
    issueDate: dayOf(card.dateOfIssue),
    expiryDate: dayOf(card.dateOfExpiry),
    firstAddress: readAddress(card.residentialAddress),
    secondAddress: readAddress(card.correspondenceAddress),
    isAddressSame: card.isCorrespodenceAddressSame,
  }),
  // Days become date-times at midnight, so 1995-03-17 turns into 1995-03-17T00:00, of which the
  // form sends the day. With `isAddressSame`, the first address is written to both elements and
  // `secondAddress` is ignored.
  write: (card, values) => [
    changeOf<IdCard, 'idNumber'>(card, 'idNumber', values.idNumber),
    changeOf<IdCard, 'dateOfIssue'>(card, 'dateOfIssue', values.issueDate?.toPlainDateTime()),
    changeOf<IdCard, 'dateOfExpiry'>(card, 'dateOfExpiry', values.expiryDate?.toPlainDateTime()),
    changeOf<IdCard, 'name'>(card, 'name', values.fullName),
    changeOf<IdCard, 'dateOfBirth'>(card, 'dateOfBirth', values.dateOfBirth?.toPlainDateTime()),
    changeOf<IdCard, 'gender'>(card, 'gender', values.gender),
    ...writeAddress(card.residentialAddress, values.firstAddress),
    changeOf<IdCard, 'isCorrespodenceAddressSame'>(card, 'isCorrespodenceAddressSame', values.isAddressSame),
    ...writeAddress(
      card.correspondenceAddress,
      values.isAddressSame ? values.firstAddress : values.secondAddress,
    ),
    changeOf(card.image, 'imageId', values.uploadedImageId),
  ],
};

/**
 * Drops the time of day. A missing date stays undefined.
 */
const dayOf = (date: DateTime | undefined) => date?.toPlainDate();

/**
 * Only these places are read and written. Others in `Address`, such as `zipCode`, are left
 * untouched.
 */
const levels = ['region', 'district', 'ward'] as const;

/**
 * An empty code counts as no place. That matches `writeAddress`, which writes '' for a level
 * without a choice.
 */
const readPlace = (element: CodeValue | undefined) =>
  element?.code ? new CodeValueModel(element.code, element.value) : undefined;

const readAddress = ({ houseNumber, street, region, district, ward }: Address): PostalAddress => ({
  region: readPlace(region),
  district: readPlace(district),
  ward: readPlace(ward),
  streetName: street,
  houseNumber,
});

/** Forms needn't have each level, nor each address. */
function writeAddress(element: Address, address: PostalAddress): readonly ValueChange[] {
  // A level that the address leaves out is written as '' for code and value, which clears an
  // earlier choice: after district 760, an address without a district sends both empty. A place
  // without an id is skipped, as the form has no such element to change.
  const places = levels.flatMap((level) => {
    const { code = '', value = '' } = address[level] ?? {};
    const place = element[level];
    return place?.id ? [changeOf(place, 'code', code), changeOf(place, 'value', value)] : [];
  });
  // Without an id the address can't take a house number or street, but places that have ids of
  // their own still get their changes.
  if (!element.id) return places;
  return [
    changeOf(element, 'houseNumber', address.houseNumber),
    changeOf(element, 'street', address.streetName),
    ...places,
  ];
}
