/*
 * Asks for consent and an e-mail address; one ending in `.invalid` is turned down, a missing one
 * is not.
 */
import { flag, text } from '../../Field.ts';
import { section } from './section.ts';

const isAgree = flag(null);
const email = text();

export const statementChannel = section('statementChannel', { isAgree, email }, ({ get }) =>
  get(email)?.endsWith('.invalid')
    ? [[email, 'Địa chỉ này không nhận được thư', 'This address gets no mail']]
    : [],
);
