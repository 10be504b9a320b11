/*
 * Checks how taps are shared out between a caption with a link in it and the check box beside it.
 * Both are mocked, so the counts tell which of them a tap has reached.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { SarvoCheckbox, SarvoText, SarvoTextSpan } from 'sarvo_ui';
import { expect, test, vi } from 'vitest';
import { SelectionControl } from './SelectionControl.tsx';

test('a tap on the text ticks its box, and one on a link in it opens that only', () => {
  const [onChanged, open] = [vi.fn(), vi.fn()];
  const sentence = (
    <SarvoText.caption2>
      <SarvoTextSpan.caption2 aria-hidden>I agree with </SarvoTextSpan.caption2>
      <SarvoTextSpan.caption2 onPress={open}>the terms</SarvoTextSpan.caption2>
    </SarvoText.caption2>
  );
  const box = <SarvoCheckbox value={false} onChanged={onChanged} aria-label="I agree with the terms" />;
  render(<SelectionControl checkbox={box} richText={sentence} />);
  fireEvent.click(screen.getByRole('link', { name: 'the terms' }));
  // The link lies inside the pressable caption, so its click must not travel on to the box.
  expect([open.mock.calls.length, onChanged.mock.calls]).toEqual([1, []]);
  fireEvent.click(screen.getByText(/I agree/));
  // The box was drawn with false, so the caption asks for true. The link's count stays at 1.
  expect([open.mock.calls.length, onChanged.mock.calls]).toEqual([1, [[true]]]);
});
