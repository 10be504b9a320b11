/*
 * Checks grouping with the topics interleaved: a2 comes after b in the input, yet must join a1
 * under A, while a topic missing from the list gets no header.
 */
import { expect, it } from 'vitest';
import { groupFaqs } from './groupFaqs.ts';

it('heads each topic once, and leaves questions of an unknown one without', () => {
  const faq = (id: string, subCategoryId: string) => ({ id, subCategoryId, title: id, text: '' });
  const [a1, b, a2, other] = [faq('a1', 'a'), faq('b', 'b'), faq('a2', 'a'), faq('other', 'new')];
  const topics = [
    { id: 'a', title: 'A' },
    { id: 'b', title: 'B' },
  ];
  expect(groupFaqs([a1, b, a2, other], topics)).toEqual([{ header: 'A' }, a1, a2, { header: 'B' }, b, other]);
});
