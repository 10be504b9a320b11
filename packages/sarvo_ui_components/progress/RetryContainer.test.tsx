/*
 * Takes one mounted RetryContainer through loading, failure, loading again and success, and checks
 * after each step that the field is still the same element with its text.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { InputText } from 'sarvo_ui';
import { expect, it } from 'vitest';
import { RetryContainer } from './RetryContainer.tsx';

it('keeps a typed amount, out of reach, while the screen loads anew and fails, and tells of both', () => {
  const draw = (state: { isLoading?: boolean; showRetry?: boolean }) => (
    <RetryContainer
      isLoading={false}
      showRetry={false}
      {...state}
      retryWidget="Failed"
      showProgress
      keepContentVisible
    >
      <InputText label="Amount" />
    </RetryContainer>
  );
  const { container, rerender } = render(draw({}));
  const field = screen.getByRole('textbox');
  fireEvent.change(field, { target: { value: '500000' } });
  // Screen readers tell what appears in regions that were there before.
  const regions = [...container.querySelectorAll('[aria-live]')];
  // The regions are read once, before the first veil, so a live region mounted along with its
  // message would not count.
  const isTold = (element: HTMLElement) => regions.some((region) => region.contains(element));
  for (const state of [{ isLoading: true }, { showRetry: true }, { isLoading: true }, {}]) {
    rerender(draw(state));
    expect(screen.getByRole('textbox')).toBe(field);
    expect(field).toHaveProperty('value', '500000');
    // A state names a flag only when it is true, so looking for the key is enough; the empty last
    // state expects the field back in reach.
    expect(field.closest('[inert]') !== null).toBe('isLoading' in state || 'showRetry' in state);
    if (state.isLoading) expect(isTold(screen.getByRole('progressbar'))).toBe(true);
    if (state.showRetry) expect(isTold(screen.getByText('Failed'))).toBe(true);
  }
});
