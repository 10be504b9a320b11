/*
 * Checks that the total still follows the amount after its text node has been swapped for another
 * element, as page translation does.
 */
import { render, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { test } from 'vitest';
import { TotalBar } from './TotalBar.tsx';

test('who chooses another amount on a page that the browser has translated reads the new total', () => {
  const draw = (amount?: Decimal) => (
    <TotalBar amount={amount} discounted={undefined} onProceed={undefined} />
  );
  const { rerender } = render(draw(new Decimal(900_000)));
  // An empty font element takes the text's place, so the new total shows only if React rewrites
  // the whole content of the parent.
  screen.getByText(/900.000/).firstChild?.replaceWith(document.createElement('font'));
  // They have yet to type theirs.
  rerender(draw());
  rerender(draw(new Decimal(70_000)));
  screen.getByText(/70.000/);
});
