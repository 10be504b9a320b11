/*
 * Checks with DOM clicks that nested tap areas each report a tap once and to the right handler,
 * and that a disabled card stays silent.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { SelectableContainer } from './SelectableContainer.tsx';
import { SingleSelectableContainer } from './SingleSelectableContainer.tsx';
import { SupplementalInfoVariant } from './SupplementalInfoVariant.tsx';

test('a tap on a card or on its radio chooses it once, and one on a choice inside it only that', () => {
  const onCard = vi.fn();
  const onPlan = vi.fn();
  render(
    <SingleSelectableContainer
      title="Instalments"
      value="plan"
      groupValue="cash"
      onChanged={onCard}
      showRadio
      extendVariant={
        <SupplementalInfoVariant title="3 months" text="0 %" value={3} groupValue={6} onChanged={onPlan} />
      }
    />,
  );
  fireEvent.click(screen.getByText('Instalments'));
  fireEvent.click(screen.getByRole('radio', { name: 'Instalments' }));
  // Two clicks, two calls: if the click on the radio also reached the card around it, a third
  // `['plan']` would appear here.
  expect(onCard.mock.calls).toEqual([['plan'], ['plan']]);
  fireEvent.click(screen.getByText('0 %'));
  fireEvent.click(screen.getByRole('radio', { name: '3 months' }));
  expect(onPlan.mock.calls).toEqual([[3], [3]]);
  // Still the two from before, so the clicks on the inner choice did not pass on to the card.
  expect(onCard).toHaveBeenCalledTimes(2);
});

test('a card that can not be chosen ignores taps, its check box too', () => {
  const onTap = vi.fn();
  render(<SelectableContainer title="Insurance" isSelected isDisabled checkboxValue onTap={onTap} />);
  const box = screen.getByRole('checkbox', { name: 'Insurance' });
  // Being disabled must not hide the state: the box still reports that it is checked.
  expect(box.getAttribute('aria-checked')).toBe('true');
  fireEvent.click(box);
  expect(onTap).not.toHaveBeenCalled();
});
