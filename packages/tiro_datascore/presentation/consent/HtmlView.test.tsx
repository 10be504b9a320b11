/*
 * Renders parsed HTML and checks the roles, texts and elements that come out, above all where
 * lists and paragraphs are nested in ways that strict HTML would not have.
 */
import { screen } from '@testing-library/react';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { readHtml } from '../../domain/html/readHtml.ts';
import { HtmlView } from './HtmlView.tsx';

test('nothing of what is agreed to is left out, and only the items of a list are numbered', async () => {
  // The bold text and the inner list are no items, so three is numbered 2. as the second li.
  const html =
    '<ol><b>We</b> see:<li>one</li><ol><li>two</li></ol><li>three</li></ol><ol start="4"><li>four</li></ol>';
  await openScreen(<HtmlView nodes={readHtml(html)} />);
  expect(screen.getAllByRole('list').map((list) => list.textContent)).toEqual([
    'We see:1.onea)two2.three',
    'a)two',
    '4.four',
  ]);
});

test('paragraphs keep apart, also within bold type', async () => {
  await openScreen(<HtmlView nodes={readHtml('<b><p>one</p><p>two</p></b>')} />);
  // A text within another one flows on, and is a `span`.
  expect(screen.getByText('one').localName).toBe('div');
});
