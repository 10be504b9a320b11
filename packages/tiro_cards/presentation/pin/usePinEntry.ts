import { useBloc } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc } from 'sarvo_core';
import { useLifecycle } from 'sarvo_shared';
import { PinEntry } from '../../application/PinEntry.ts';
import { keepOutOfPictures } from '../../infrastructure/keepOutOfPictures';

/**
 * The digits that the customer types. They go when the app does, and stand in no picture of it. `onPin` answers
 * whether another PIN is to be typed.
 */
export function usePinEntry(onPin: (pin: string) => Promise<unknown>) {
  const { lease } = useEntry();
  const entered = useOwnBloc(() => new PinEntry());
  useOnOpened(() => lease(keepOutOfPictures()));
  useLifecycle({ onInactive: () => entered.clear() });
  return {
    ...useBloc(entered),
    onDigit: async (digit: number) => {
      const pin = entered.add(digit);
      if (pin && (await onPin(pin)) === 'again') entered.clear();
    },
    onBackspace: () => entered.removeLast(),
    onToggleShown: () => entered.toggleShown(),
  };
}
