/*
 * Tests the progress widgets through the DOM that they render in a browser-like setting. They
 * cover what survives a shimmer, the timing of the loading dots, the limits of the graph and what
 * a step card answers to. The dots run on fake timers, while the graph is awaited in real time, so
 * the fake ones have to be put back in between.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Processing } from './Processing.tsx';
import { SarvoShimmer } from './SarvoShimmer.tsx';
import { StatusGraph } from './StatusGraph.tsx';
import { StepItem } from './StepItem.tsx';

test('a field keeps its text while a shimmer covers it', () => {
  const { rerender } = render(
    <SarvoShimmer isLoading={false}>
      <input />
    </SarvoShimmer>,
  );
  const field = screen.getByRole<HTMLInputElement>('textbox');
  // Written straight into the DOM, unknown to React: a field that was mounted anew would come back
  // empty.
  field.value = 'typed';
  rerender(
    <SarvoShimmer isLoading>
      <input />
    </SarvoShimmer>,
  );
  // A field that was thrown away would still hold its text, so it must also be in the document. If
  // it is not, the value compared is `false`.
  expect(field.isConnected && field.value).toBe('typed');
  expect(field.closest('[inert]')).not.toBeNull();
});

test('the loading dots light up in turn', () => {
  vi.useFakeTimers();
  const { container, unmount } = render(<Processing />);
  // Place of the first lit dot within its group of three. With none lit it is -1, which fails the
  // comparison below.
  const lit = () => {
    const dots = [...container.querySelectorAll<HTMLElement>('div[style*="background-color"]')];
    return dots.findIndex((dot) => dot.style.backgroundColor.startsWith('rgba(225, 25, 49')) % 3;
  };
  // Reads before it moves the clock, so the first entry is the state right after mounting. After
  // three steps of 200 ms the light is back at the first dot.
  const seen = [0, 1, 2, 3].map(() => {
    const dot = lit();
    act(() => vi.advanceTimersByTime(200));
    return dot;
  });
  expect(seen).toEqual([0, 1, 2, 0]);
  unmount();
  // The dots must leave no timer running once they are gone.
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
});

test.each([
  [1.4, 1],
  [-0.2, 0],
  [0.4, 0.4],
])('a graph of %d is filled to %d', async (percent, shown) => {
  render(<StatusGraph testID="graph" color="#35B520" percent={percent} lineHeight={8} flat />);
  // The fill is the child of the track, which is hidden from screen readers.
  const fill = () => screen.getByTestId('graph').querySelector<HTMLElement>('[aria-hidden] > *');
  // The fill moves to its share over 500 ms, so the final scale is not there at once.
  await vi.waitFor(() => expect(fill()?.style.transform).toBe(`scaleX(${shown})`), 3000);
});

// The numbers are the buttons expected and the calls expected from a tap on the title.
test.each([
  ['its button alone', { showAction: true, actionText: 'Add' }, 1, 0],
  ['button and card', { showAction: true, actionText: 'Add', isCardTappable: true }, 1, 1],
  ['the whole card', { showAction: false, actionText: 'Add' }, 1, 1],
  ['nothing, as it has no text for what is done', { showAction: true, isCompleted: true }, 0, 0],
])('a step answers with %s', (_, options, buttons, cardTaps) => {
  const onTap = vi.fn();
  const step = {
    id: 'id',
    image: '',
    imagePackage: '',
    title: 'Papers',
    isCompleted: false,
    hasError: false,
  };
  render(<StepItem {...step} {...options} hasBorder onTap={onTap} />);
  // The button is found by its label, "Add: Papers", and a card that acts as a button by the title
  // inside it.
  expect(screen.queryAllByRole('button', { name: /Papers/ })).toHaveLength(buttons);
  // Hits the title and not the button, so a call can only come from the card.
  fireEvent.click(screen.getByText('Papers'));
  expect(onTap).toHaveBeenCalledTimes(cardTaps);
});
