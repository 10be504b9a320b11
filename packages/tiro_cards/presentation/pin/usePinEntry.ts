import { useBloc } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc } from 'sarvo_core';
import { useLifecycle } from 'sarvo_shared';
import { PinEntry } from '../../application/PinEntry.ts';
import { keepOutOfPictures } from '../../infrastructure/keepOutOfPictures';

/** The digits that the customer types. They go when the app does, and stand in no picture of it. */
export function usePinEntry(onPin: (pin: string) => void) {
  const { lease } = useEntry();
  const entered = useOwnBloc(() => new PinEntry());
  useOnOpened(() => lease(keepOutOfPictures()));
  useLifecycle({ onInactive: () => entered.clear() });
  return {
    ...useBloc(entered),
    onDigit: (digit: number) => {
      const pin = entered.add(digit);
      if (pin) onPin(pin);
    },
    onBackspace: () => entered.removeLast(),
    onToggleShown: () => entered.toggleShown(),
  };
}
