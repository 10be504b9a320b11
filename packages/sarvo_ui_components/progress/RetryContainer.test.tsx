import { fireEvent, render, screen } from '@testing-library/react';
import { InputText } from 'sarvo_ui';
import { expect, it } from 'vitest';
import { RetryContainer } from './RetryContainer.tsx';

it('keeps a typed amount while the screen loads anew, fails and recovers', () => {
  const draw = (state: { isLoading?: boolean; showRetry?: boolean }) => (
    <RetryContainer
      isLoading={false}
      showRetry={false}
      {...state}
      retryWidget={null}
      showProgress
      keepContentVisible
    >
      <InputText label="Amount" />
    </RetryContainer>
  );
  const { rerender } = render(draw({}));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '500000' } });
  for (const state of [{ isLoading: true }, { showRetry: true }, { isLoading: true }, {}]) {
    rerender(draw(state));
    expect(screen.getByRole('textbox')).toHaveProperty('value', '500000');
  }
});
