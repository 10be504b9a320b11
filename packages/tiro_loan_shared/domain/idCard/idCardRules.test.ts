/*
 * Checks the translation between a form's card and the values on screen, in both directions.
 * `open` builds a journey around one card, and the first test writes values, compares what would
 * be sent and reads them back. The second reads a card that has nothing but its id.
 */
import { Temporal } from 'temporal-polyfill';
import { CodeValueModel } from 'tiro_domain';
import { expect, test } from 'vitest';
import { testJourney } from '../../testing/index.ts';
import { Address } from '../elements/Address.ts';
import { CodeValue } from '../elements/CodeValue.ts';
import { Image } from '../elements/Image.ts';
import { IdCard } from './IdCard.ts';
import { idCardRules } from './idCardRules.ts';

/**
 * The types include those nested in a card, since the form builds its elements from this list. The
 * card is looked up by the id given here.
 */
function open(properties: object) {
  const types = [IdCard, Address, CodeValue, Image];
  const { forms } = testJourney({ types, child: { '@name': 'idCard', id: 'card', ...properties } });
  return { forms, card: forms.formElementMap.get('card') as IdCard };
}

const district = new CodeValueModel('760', 'Quận 1');
/**
 * `secondAddress` is empty while `isAddressSame` is true, so whatever reaches the address for
 * letters must come from the first one. There is no expiry date, and none is expected among the
 * properties sent.
 */
const values = {
  uploadedImageId: 'image-1',
  idNumber: '079095000017',
  fullName: 'Đinh Gia Bảo',
  gender: 'male',
  dateOfBirth: Temporal.PlainDate.from('1995-03-17'),
  issueDate: Temporal.PlainDate.from('2023-05-10'),
  firstAddress: { district, streetName: 'Lê Lợi', houseNumber: '12' },
  secondAddress: {},
  isAddressSame: true,
} as const;

test('the form gets the card in its own words, and letters go to the address on it', () => {
  // Has a district but neither region nor ward, so the test also covers levels that the form
  // lacks.
  const address = (id: string) => ({
    '@name': 'address',
    id,
    district: { '@name': 'codeValue', id: `${id}District` },
  });
  const { forms, card } = open({
    image: { '@name': 'image', id: 'picture' },
    residentialAddress: address('home'),
    correspondenceAddress: address('letters'),
  });
  // `write` only lists the changes. The form has them once each is applied.
  for (const change of idCardRules.write(card, values)) forms.changeValue(change);
  const sent = forms
    .getPropertiesForSave(true)
    .map(({ id, property, value }) => `${id}.${property}=${value}`);
  // Sorted, so that the order in which changes are written doesn't matter.
  expect(sent.toSorted()).toEqual([
    'card.dateOfBirth=1995-03-17',
    'card.dateOfIssue=2023-05-10',
    'card.gender=Gender.male',
    'card.idNumber=079095000017',
    'card.isCorrespodenceAddressSame=true',
    'card.name=Đinh Gia Bảo',
    'home.houseNumber=12',
    'home.street=Lê Lợi',
    'homeDistrict.code=760',
    'homeDistrict.value=Quận 1',
    'letters.houseNumber=12',
    'letters.street=Lê Lợi',
    'lettersDistrict.code=760',
    'lettersDistrict.value=Quận 1',
    'picture.imageId=image-1',
  ]);
  // Read back, the second address equals the first, no longer the empty one that was written.
  expect(idCardRules.read(card)).toMatchObject({ ...values, secondAddress: values.firstAddress });
});

test('a card of which the form says nothing can be shown', () => {
  const { card } = open({});
  expect(idCardRules.read(card)).toMatchObject({ uploadedImageId: '', gender: undefined, firstAddress: {} });
});
