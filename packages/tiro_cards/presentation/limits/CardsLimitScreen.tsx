/*
 * Loads the limits of one card, and opens the screen to change the one that is tapped.
 */
import { useSarvoCore } from 'sarvo_core';
import { useLoaded } from 'sarvo_ui_components';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { CardLimitsView } from './CardLimitsView.tsx';
import { limitSettings } from './limitSettings.ts';

/** How much a card can be used in a day. */
export function CardsLimitScreen({ pcid }: { readonly pcid: string }) {
  const { di, navigator } = useSarvoCore();
  const limits = useLoaded(() => cardRepository(di).getSpendingLimits(pcid));
  return (
    <CardLimitsView
      limits={limits}
      onChange={(limit) => {
        // The first of the pair is the screen that sets the limit; the second shows it once it is
        // set.
        const [screen] = limitSettings[limit.type].screens;
        // Undefined when the card has no AGGREGATE limit, and passed on as such.
        const total = limits.value?.AGGREGATE?.value;
        void navigator.pushTyped(screen, { arguments: { pcid, limit, total } });
      }}
    />
  );
}
