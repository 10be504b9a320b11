/*
 * Checks that AdvancedRetryContainer keeps its content mounted while the screen around it changes
 * state. A small page hands its state setter out to the test, which then steps through loading and
 * failing and looks at the same text field after each step.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { InputText } from 'sarvo_ui';
import { expect, test } from 'vitest';
import { openScreen } from '../testing/openScreen.tsx';
import { AdvancedRetryContainer } from './AdvancedRetryContainer.tsx';

interface State {
  readonly isLoading?: boolean;
  readonly isError?: boolean;
}

test('keeps a typed amount, out of reach, while the screen loads anew and fails, and tells of both', async () => {
  // Replaced by the page's setter once the page is drawn, so it does nothing before openScreen.
  let show = (_: State) => {};
  function Page() {
    const [state, setState] = useState<State>({});
    show = setState;
    return (
      <AdvancedRetryContainer isLoaded isError={false} onRetry={() => {}} screenName="amount" {...state}>
        <InputText label="Amount" />
      </AdvancedRetryContainer>
    );
  }
  await openScreen(<Page />);
  const field = screen.getByRole('textbox');
  fireEvent.change(field, { target: { value: '500000' } });
  // Screen readers tell what appears in regions that were there before.
  const regions = [...document.querySelectorAll('[aria-live]')];
  // The regions were gathered before the first change, so one that is added together with its
  // message doesn't count.
  const isTold = (element: HTMLElement) => regions.some((region) => region.contains(element));
  // Each state replaces the one before, and a key left out falls back to what the page sets
  // itself. The empty state at the end shows that the field is in reach again.
  for (const state of [{ isLoading: true }, { isError: true }, { isLoading: true }, {}]) {
    await act(async () => show(state));
    // The very same node: a field mounted anew would have lost the amount.
    expect(screen.getByRole('textbox')).toBe(field);
    expect(field).toHaveProperty('value', '500000');
    expect(field.closest('[inert]') !== null).toBe('isLoading' in state || 'isError' in state);
    if (state.isLoading) expect(isTold(screen.getByRole('progressbar'))).toBe(true);
    if (state.isError) expect(isTold(screen.getByText('Đã có lỗi xảy ra'))).toBe(true);
  }
});
