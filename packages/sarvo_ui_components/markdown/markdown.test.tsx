/*
 * Renders a bold link that holds words and a picture, once with the picture loading and once
 * failing, and checks that both lead to the link's target.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Image } from 'react-native';
import { expect, test, vi } from 'vitest';
import { MarkdownView } from './MarkdownView.tsx';

test.each([
  ['that is there', (tell: (width: number, height: number) => void) => tell(300, 100)],
  ["that can't be had", (_: unknown, fail: () => void) => fail()],
])('a banner %s leads where its link does, and the words around it too', async (_, answer) => {
  // Drops the address and hands the two callbacks to the row's `answer`, so no network is needed.
  vi.spyOn(Image, 'getSize').mockImplementation(((_source: string, ...tell: [never, never]) =>
    answer(...tell)) as never);
  const onTapLink = vi.fn();
  const data = '**[Now ![New card](https://a.test/b.png)](tiro://cards "Cards")**';
  render(<MarkdownView data={data} selectable={false} onTapLink={onTapLink} />);
  fireEvent.click(await screen.findByRole('link', { name: 'New card' }));
  expect(onTapLink.mock.lastCall?.slice(1)).toEqual(['tiro://cards', 'Cards']);
  fireEvent.click(screen.getByRole('link', { name: 'Now' }));
  expect(onTapLink).toHaveBeenCalledTimes(2);
});
