import { useState } from 'react';
import { Subject } from 'rxjs';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';

export interface BoundedAmount {
  readonly value: number;
  readonly min: number;
  readonly max: number;
  /** The code of a currency other than the market's. */
  readonly currency?: string | undefined;
  /** Told of each typed amount within the bounds, and of others once they stand. */
  readonly onChanged: (amount: number) => void;
  /** Whether the customer is typing or dragging an amount that `onChanged` has not told yet. */
  readonly onEditingChanged?: ((isEditing: boolean) => void) | undefined;
}

/** An amount between two bounds that is typed and dragged. Gets the very parameters of its component. */
export function useBoundedAmount(props: BoundedAmount) {
  const { value, min, max, currency = CurrencyFormatter.baseCurrency.code, onChanged } = props;
  const l10n = useL10n(L10nSarvoUi);
  const [shownAmounts] = useState(() => new Subject<string>());
  const clamp = (wanted: number) => Math.max(min, Math.min(max, wanted));
  const [amount, setAmount] = useState(clamp(value));
  const [bound, setBound] = useState<'min' | 'max'>();
  const [isEditing, setEditing] = useState(false);

  const formatted = (shown: number) => CurrencyFormatter.formatCurrency(Math.round(shown), { currency });
  const take = (wanted: number) => {
    setAmount(clamp(wanted));
    setBound(wanted < min ? 'min' : wanted > max ? 'max' : undefined);
  };
  const show = (wanted: number) => {
    take(wanted);
    shownAmounts.next(clamp(wanted).toFixed(0));
  };
  const edit = (isNowEditing: boolean) => {
    setEditing(isNowEditing);
    props.onEditingChanged?.(isNowEditing);
  };
  const tell = (told: number) => {
    edit(false);
    if (told !== value) onChanged(told);
  };

  useOwnerUpdate(props, () => {
    // What is being typed or dragged is not taken away by a screen that draws itself anew.
    if (!isEditing) show(value);
  });

  return {
    amount,
    formatted,
    /** What the owner of a field needs for it. */
    field: {
      currency: currency.toLowerCase(),
      initialValue: amount,
      valueStream: shownAmounts,
      helpText: bound
        ? { min: l10n.minAmount(formatted(min)), max: l10n.maxAmount(formatted(max)) }[bound]
        : '',
      isError: bound !== undefined,
      maxValue: max,
      onChanged(digits: string) {
        const typed = Number(digits);
        take(typed);
        // Not only when the field is left: on phones, a tap on a button does not take the focus from it.
        if (typed === clamp(typed)) tell(typed);
        else edit(true);
      },
    },
    /** The knob stands here, still in the customer's hand. */
    drag(next: number) {
      edit(true);
      show(next);
    },
    /** The customer has left the field or let go of the knob. */
    finish() {
      show(amount);
      tell(amount);
    },
    choose(next: number) {
      setAmount(clamp(next));
      onChanged(clamp(next));
    },
  };
}
