/*
 * Draws the button for the next step with a product: the label and test key follow from the
 * action, and a press hands card, action and generation to runCardAction, which does the work.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import type { CardAction, CardGeneration, SelfServiceText } from './CardLook.ts';
import { testKeysOf } from './productFacts.ts';
import { runCardAction } from './runCardAction.ts';

/**
 * The Record type makes a new action fail to compile until it has a label.
 */
const labels: Readonly<Record<CardAction, SelfServiceText>> = {
  repay: 'repayNow',
  contactUs: 'contactCustomerService',
  activateCard: 'creditCardActivateCard',
  unblockCard: 'creditCardUnblockCard',
};

interface ActionButtonProps {
  readonly card: FinancialCardState;
  readonly action: CardAction;
  readonly generation: CardGeneration;
}

/** The next step with a product. */
export function ActionButton({ card, action, generation }: ActionButtonProps) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  // Changes only the label; the press still runs the plain contactUs action.
  const isVastroCall = card.product === 'vastro' && action === 'contactUs';
  return (
    <PrimaryButton
      text={l10n[isVastroCall ? 'callCustomerService' : labels[action]]}
      onPressed={() => runCardAction(core, card, action, generation)}
      testID={testKeysOf(card)[action]}
    />
  );
}
