/*
 * Plays touch events on the content and checks which pulls call onRefresh and how long the
 * progress disc stays. The pull helper drives the gesture, and the tests feed it distances on
 * either side of what is needed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PullToRefresh } from './PullToRefresh';

function pull(from: number, to: number, { what = 'Content', sideways = 0 } = {}) {
  const content = screen.getByText(what);
  const at = (clientY: number) => {
    // The finger drifts sideways in step with its way down: from 100 to 300 with 250 sideways, it
    // is 125 across when it is 100 down.
    const finger = { identifier: 0, clientY, clientX: ((clientY - from) / (to - from)) * sideways };
    return { touches: [finger], changedTouches: [finger] };
  };
  fireEvent.touchStart(content, at(from));
  fireEvent.touchMove(content, at((from + to) / 2));
  fireEvent.touchMove(content, at(to));
  act(() => void fireEvent.touchEnd(content, { ...at(to), touches: [] }));
}

test('a finger that turns a knob refreshes nothing', () => {
  const onRefresh = vi.fn();
  render(
    <PullToRefresh onRefresh={onRefresh} isLoading={false} enabled>
      <div style={{ touchAction: 'none' }}>
        <div>Knob</div>
      </div>
    </PullToRefresh>,
  );
  pull(100, 300, { what: 'Knob' });
  expect(onRefresh).not.toHaveBeenCalled();
});

test('a long pull refreshes until the screen is drawn without loading', () => {
  const onRefresh = vi.fn();
  const draw = (isLoading: boolean, enabled = true) => (
    <PullToRefresh {...{ onRefresh, isLoading, enabled }}>
      <div>Content</div>
    </PullToRefresh>
  );
  const { rerender } = render(draw(false));
  // Too short, since 50 pixels count as 25 of the 64 needed; the next goes upwards, and the third
  // more sideways than down.
  pull(100, 150);
  pull(300, 100);
  pull(100, 300, { sideways: 250 });
  expect(onRefresh).not.toHaveBeenCalled();

  // The 200 pixels count as 100, capped at 96, which is enough.
  pull(100, 300);
  expect(onRefresh).toHaveBeenCalledOnce();
  // The disc is already there although isLoading is still false.
  expect(screen.getByRole('progressbar')).toBeTruthy();
  rerender(draw(true));
  expect(screen.getByRole('progressbar')).toBeTruthy();
  rerender(draw(false));
  expect(screen.queryByRole('progressbar')).toBeNull();

  rerender(draw(false, false));
  pull(100, 300);
  expect(onRefresh).toHaveBeenCalledOnce();
});
