/*
 * Checks through roles, as assistive technology finds things, that the folded part can be reached
 * only after the toggle is pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ExpandCollapse } from './ExpandCollapse.tsx';

test('what is folded away is out of reach until the customer wants to see more', () => {
  render(<ExpandCollapse visible="Terms" expandable={<button type="button">Details</button>} />);
  // A function, because the query has to run again after the click. `queryByRole` gives null where
  // `getByRole` would throw.
  const details = () => screen.queryByRole('button', { name: 'Details' });
  expect(details()).toBeNull();
  fireEvent.click(screen.getByRole('button', { expanded: false }));
  expect(details()).not.toBeNull();
  expect(screen.getByRole('button', { expanded: true })).toBeTruthy();
});
