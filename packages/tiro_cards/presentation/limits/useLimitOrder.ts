/*
 * Builds the order that sets a limit for one card, which useOrder runs: prove gets a code where
 * one is needed, and send passes it to the repository with the wished limit. The subject joins
 * card and limit type, so orders for different limits of a card have different subjects.
 */
import { useSarvoCore } from 'sarvo_core';
import { askForCode, type CodeProof } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import { limitMark } from '../../application/findCardEnd.ts';
import {
  isRaised,
  type NewLimit,
  type SettableLimit,
  type SpendingLimit,
} from '../../domain/SpendingLimit.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { limitSettings } from './limitSettings.ts';
import { perDay } from './limitTexts.ts';

/** Sets a limit for some days. */
export function useLimitOrder(pcid: string, limit: SpendingLimit<SettableLimit>) {
  const { type } = limit;
  const core = useSarvoCore();
  const repository = cardRepository(core.di);
  return useOrder({
    kind: 'card limit',
    subject: `${pcid} ${type}`,
    mayRepeat: true,
    name: ({ value }: NewLimit) => `${texts[limitSettings[type].appBarTitle]}: ${perDay(type, value)}`,
    async prove({ value }): Promise<{ readonly code?: CodeProof } | undefined> {
      // A value that isn't raised needs no code. The empty proof is still a proof, and send then
      // passes undefined as the code.
      if (!isRaised(limit, value)) return {};
      const code = await askForCode(core, 'setCardLimit');
      // Without a code, prove hands back the empty answer instead of a proof.
      return code && { code };
    },
    send: (wished, { code }) => repository.addSpendingLimit(pcid, wished, code),
    details: (wished) => ({ pcid, limit: limitMark(wished) }),
  });
}
