/*
 * Counts how often the blocks of `HomeView` are drawn, using one mock component for two blocks.
 * The parent is drawn again first, then the locale changes.
 */
import { act } from '@testing-library/react';
import { useState } from 'react';
import { Messages } from 'sarvo_l10n';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { HomeView } from './HomeView.tsx';

test('news of home draws no block anew, but another language does', async () => {
  const drawn = vi.fn(() => null);
  let drawAgain = () => {};
  function Home() {
    const [times, setTimes] = useState(0);
    // The array and its objects are new each time while `Block` stays the same function, which is
    // what the memoised block compares.
    drawAgain = () => setTimes(times + 1);
    // Home asks for its blocks with each return.
    const blocks = ['cards', 'offers'].map((id) => ({ id, Block: drawn }));
    return (
      <HomeView
        blocks={blocks}
        action={() => null}
        drawPendingActions={undefined}
        isRefreshing={false}
        onRefresh={() => {}}
      />
    );
  }
  await openScreen(<Home />);
  await act(async () => drawAgain());
  // Two blocks drawn once each; the second drawing of `Home` added nothing.
  expect(drawn).toHaveBeenCalledTimes(2);

  await act(() => Messages.setLocale('en_VN'));
  expect(drawn).toHaveBeenCalledTimes(4);
});
