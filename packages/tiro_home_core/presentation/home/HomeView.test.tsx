import { act } from '@testing-library/react';
import { useState } from 'react';
import { Messages } from 'sarvo_l10n';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { HomeView } from './HomeView.tsx';

test('a screen that opens over home, or is left, has no block drawn anew, but another language has', async () => {
  const drawn = vi.fn(() => null);
  let cover = (_: boolean) => {};
  function Home() {
    const [isOnTop, setOnTop] = useState(true);
    cover = (isCovered) => setOnTop(!isCovered);
    // Home asks for its blocks with each return.
    const blocks = ['cards', 'offers'].map((id) => ({ id, Block: drawn }));
    return (
      <HomeView
        {...{ blocks, isOnTop }}
        action={() => null}
        drawPendingActions={undefined}
        isRefreshing={false}
        onRefresh={() => {}}
      />
    );
  }
  await openScreen(<Home />);
  await act(async () => cover(true));
  await act(async () => cover(false));
  expect(drawn).toHaveBeenCalledTimes(2);

  await act(() => Messages.setLocale('en_VN'));
  expect(drawn).toHaveBeenCalledTimes(4);
});
