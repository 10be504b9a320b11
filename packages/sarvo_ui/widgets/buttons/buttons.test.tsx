/*
 * Checks how the three kinds of button treat taps, loading and a missing handler, and how the
 * primary one is filled in each case.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PrimaryButton } from './PrimaryButton.tsx';
import { SecondaryButton } from './SecondaryButton.tsx';
import { TertiaryButton } from './TertiaryButton.tsx';

test.each([PrimaryButton, SecondaryButton, TertiaryButton])(
  'a button of kind %o answers taps unless it loads, and keeps its name meanwhile',
  (Button) => {
    const onPressed = vi.fn();
    const { rerender } = render(<Button text="Pay" onPressed={onPressed} />);
    fireEvent.click(screen.getByRole('button', { name: 'Pay' }));
    expect(onPressed).toHaveBeenCalledOnce();

    // The same mock stays in use, so a count still at one proves that the second click was
    // ignored. `disabled` must be absent here, or the button would lose the focus.
    rerender(<Button text="Pay" onPressed={onPressed} isLoading />);
    const button = screen.getByRole('button', { name: 'Pay', busy: true });
    fireEvent.click(button);
    expect(onPressed).toHaveBeenCalledOnce();
    expect(button.hasAttribute('disabled')).toBe(false);

    rerender(<Button text="Pay" />);
    expect(screen.getByRole('button').hasAttribute('disabled')).toBe(true);
  },
);

// Loading outweighs a missing handler: `isLoading` alone turns the grey fill into the primary
// colour.
test.each([
  [{}, 'rgba(209, 209, 209, 1.00)'],
  [{ isLoading: true }, 'rgba(225, 25, 49, 1.00)'],
  [{ onPressed: () => {} }, 'rgba(225, 25, 49, 1.00)'],
])('a primary button with %o is filled with %s', (props, fill) => {
  render(<PrimaryButton text="Pay" {...props} />);
  expect(getComputedStyle(screen.getByRole('button')).backgroundColor).toBe(fill);
});
