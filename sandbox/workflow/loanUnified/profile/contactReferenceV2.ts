/*
 * Asks for three contacts, each with fields of its own. The check goes through the phone fields
 * and returns one complaint for each that holds the unreachable number, so several can be refused
 * together. FRIEND gets a maxCount of 1.
 */
import { flag, text } from '../../Field.ts';
import { relationships } from '../contactReference.ts';
import { codeList } from '../localized.ts';
import { section } from './section.ts';

const contacts = [1, 2, 3].map((number) => ({
  '@name': 'contactData',
  id: `contactData${number}`,
  isCompleted: flag(),
  isRequired: true,
  contactType: text(),
  firstName: text(),
  middleName: text(),
  lastName: text(),
  phone: text(),
}));

export const contactReferenceV2 = section(
  'contactReferenceV2',
  { contacts, relationships: codeList(relationships, { FRIEND: 1 }) },
  ({ get }) =>
    contacts
      .filter(({ phone }) => get(phone) === '0999999999')
      .map(({ phone }) => [
        phone,
        'Không liên lạc được số 0999999999',
        'Nobody can be reached at 0999999999',
      ]),
);
