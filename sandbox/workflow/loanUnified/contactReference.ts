/*
 * Asks for the name, phone number and relationship of two people, and refuses the customer's own
 * number for either.
 */
import { flag, text } from '../Field.ts';
import type { Complaint, Step } from '../Journey.ts';
import { codeList } from './localized.ts';

/**
 * Answers are kept in each flow under these field objects, so the constants can serve all
 * customers at once, but must not be created anew for each form.
 */
const isCompleted = flag();
const primaryName = text();
const primaryContact = text();
const primaryTypeSelected = text();
const secondaryName = text();
const secondaryContact = text();
const secondaryTypeSelected = text();

export const relationships = {
  FATHER: ['Cha', 'Father'],
  MOTHER: ['Mẹ', 'Mother'],
  SIBLING: ['Anh chị em', 'Brother or sister'],
  FRIEND: ['Bạn bè', 'Friend'],
  COLLEAGUE: ['Đồng nghiệp', 'Colleague'],
} as const;

/** Two people whom the lender can ask. */
export const contactReference: Pick<Step, 'element' | 'check'> = {
  element: {
    '@name': 'contactReference',
    id: 'contactReference',
    isCompleted,
    relationships: codeList(relationships),
    primaryName,
    primaryContact,
    primaryTypeSelected,
    secondaryName,
    secondaryContact,
    secondaryTypeSelected,
  },
  // Each number is judged by itself: the customer's own number in both places brings two
  // complaints, each at its field. A number left out brings none here.
  check: ({ get, customer }) =>
    [primaryContact, secondaryContact]
      .filter((phone) => get(phone) === customer.phoneNumber)
      .map((phone): Complaint => [phone, 'Đây là số điện thoại của bạn', 'This is your own number']),
};
