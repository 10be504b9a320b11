/*
 * Asks for the details of the identity card, two addresses and a picture, in two variants that
 * differ in flowStage. Each call of cardSection makes its own fields, so a picture sent for idCard
 * does not count for signatureCard.
 */
import type { Element } from '../../Element.ts';
import { day, flag, oneOf, text } from '../../Field.ts';
import { section } from './section.ts';

const place = (id: string): Element => ({ '@name': 'codeValue', id, code: text(), value: text() });

/**
 * The ids of region, district and ward start with that of the address, as in
 * residentialAddressRegion, which keeps the two addresses of a card apart.
 */
const address = (id: string): Element => ({
  '@name': 'address',
  id,
  houseNumber: text(),
  street: text(),
  region: place(`${id}Region`),
  district: place(`${id}District`),
  ward: place(`${id}Ward`),
});

/** `flowStage`: "Signature" asks for new pictures only. */
function cardSection(flowStage: string) {
  const imageId = text();
  const idNumber = text();
  const details = {
    idNumber,
    name: text(),
    gender: oneOf('Gender', ['male', 'female']),
    dateOfBirth: day(),
    dateOfIssue: day(),
    dateOfExpiry: day(),
    documentUploaded: flag(),
    isCorrespodenceAddressSame: flag(true),
    additionalDetails: {
      '@name': 'idCardAdditionalDetails',
      id: 'idCardAdditionalDetails',
      emailAddress: text(),
      mothersMaidenSurname: text(),
    },
    residentialAddress: address('residentialAddress'),
    correspondenceAddress: address('correspondenceAddress'),
    image: { '@name': 'image', id: 'idCardImage', imageId },
  };
  return section(
    'idCard',
    ({ id }) => ({ ...details, flowInstanceId: id, flowStage }),
    ({ get }) => {
      // The number is looked at once there is a picture, so one complaint comes at a time.
      if (!get(imageId)) return [[imageId, 'Vui lòng chụp căn cước', 'Please photograph your identity card']];
      return get(idNumber) === '000000000000'
        ? [[idNumber, 'Không tìm thấy số căn cước này', 'Nobody has this identity number']]
        : [];
    },
  );
}

export const idCard = cardSection('BOD1');
export const signatureCard = cardSection('Signature');
