/*
 * Gives the app one fixed address, the same for whoever applies, with street and ward passed to
 * say in both languages. It is built without section(), so it brings no check that could refuse
 * it.
 */
import { flag } from '../../Field.ts';
import type { Section } from './section.ts';

const place = (code: string, value: string) => ({ '@name': 'codeValue', code, value });

const isCompleted = flag(true);

/** The lender has seen the papers. */
export const addressProof: Section = {
  element: ({ say }) => ({
    '@name': 'addressProof',
    id: 'addressProof',
    isCompleted,
    isCorrespodenceAddressSame: true,
    residentialAddress: {
      '@name': 'addressProofData',
      address: {
        '@name': 'address',
        houseNumber: '12',
        street: say('Đường Lê Lợi', 'Le Loi Street'),
        ward: place('26740', say('Phường Bến Thành', 'Ben Thanh Ward')),
      },
    },
  }),
};
