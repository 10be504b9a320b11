/*
 * Pulls the handle of a rendered sheet with made-up touches and counts how often the sheet asks to
 * be dismissed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { BottomSheet } from './BottomSheet.tsx';

/**
 * Moves one finger from y = 100 down by the distance, in two steps, as a pull arrives in several
 * moves.
 */
function pullHandle(distance: number) {
  const handle = screen.getByTestId('sheet-handle');
  const at = (clientY: number) => {
    const touch = { identifier: 0, clientX: 10, clientY, pageX: 10, pageY: clientY, target: handle };
    return { touches: [touch], changedTouches: [touch] };
  };
  act(() => {
    fireEvent.touchStart(handle, at(100));
    fireEvent.touchMove(handle, at(100 + distance / 2));
    fireEvent.touchMove(handle, at(100 + distance));
    // A lifted finger is no longer among the touches, but still among the changed ones.
    fireEvent.touchEnd(handle, { ...at(100 + distance), touches: [] });
  });
}

test('a sheet closes when its handle is pulled down, not when it is only touched', () => {
  const onDismiss = vi.fn();
  render(
    <BottomSheet heightShare={1} label="Fees" onDismiss={onDismiss}>
      <Text>Content</Text>
    </BottomSheet>,
  );
  // Without movement the sheet slides back; 200 is beyond the 80 that close it.
  pullHandle(0);
  expect(onDismiss).not.toHaveBeenCalled();
  pullHandle(200);
  expect(onDismiss).toHaveBeenCalledOnce();
});
