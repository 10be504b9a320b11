/*
 * Checks that Points survives a page whose text nodes were swapped from outside, and that it uses
 * a word instead of a sign when the screen is read out.
 */
import { render, screen } from '@testing-library/react';
import { motion, SarvoText } from 'sarvo_ui';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { Points } from './Points.tsx';

test('points that arrive once a browser has translated the page are shown', () => {
  const draw = (points: string) => (
    <SarvoText.body2 testID="points">
      <Points>{points}</Points>
    </SarvoText.body2>
  );
  const { rerender } = render(draw('0'));
  // Swaps the text node for a font element, as a translating browser does. React can still update
  // the number because it is the only child of its own element.
  screen.getByText('0').firstChild?.replaceWith(document.createElement('font'));
  rerender(draw('254.940'));
  expect(screen.getByTestId('points').textContent).toBe('254.940\u00a0✪');
});

test('who has the phone read out hears how many points, not what their sign looks like', async () => {
  // Set before drawing, because Points reads it while it renders.
  motion.isReadOut = true;
  await openScreen(
    <SarvoText.body2 testID="points">
      <Points>273.109</Points>
    </SarvoText.body2>,
  );
  expect(screen.getByTestId('points').textContent).toBe('273.109\u00a0điểm');
});
