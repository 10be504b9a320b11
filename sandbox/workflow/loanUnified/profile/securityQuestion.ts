/*
 * Builds the profile part where the customer picks one of three questions and types an answer. Its
 * check complains about `answer` only when that text equals the customer's phone number exactly.
 */
import { text } from '../../Field.ts';
import { codeList } from '../localized.ts';
import { section } from './section.ts';

const questionSelected = text();
const answer = text();

export const securityQuestion = section(
  'securityQuestion',
  {
    questions: codeList({
      SCHOOL: ['Trường tiểu học của bạn tên gì?', 'What was your first school called?'],
      PET: ['Thú cưng đầu tiên của bạn tên gì?', 'What was your first pet called?'],
      FOOD: ['Món ăn bạn thích nhất là gì?', 'What do you like to eat most?'],
    }),
    questionSelected,
    answer,
  },
  ({ get, customer }) =>
    get(answer) === customer.phoneNumber
      ? [[answer, 'Câu trả lời quá dễ đoán', 'This is too easy to guess']]
      : [],
);
