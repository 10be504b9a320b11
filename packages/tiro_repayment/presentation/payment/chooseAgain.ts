import type { NavigatorEntry, SarvoCore, SarvoNavigator } from 'sarvo_core';
import { leaveRepayment } from '../leaveRepayment.ts';

/** Where the way to pay is chosen. */
const choices = [
  'repayment_main_screen',
  'repayment_online_payment_screen',
  'repayment_method_selection_screen',
];

/** Where the amount is. */
const amounts = [
  'repayment_main_screen',
  'repayment_select_amount_cel_screen',
  'repayment_select_amount_rel_screen',
];

const findChoice = ({ stack }: SarvoNavigator, among = choices) =>
  stack.entries.findLastIndex(({ content }) => among.includes(content.name));

/** The customer has left repayment for something other than home. What they do there must not get lost. */
export const hasGoneOn = (navigator: SarvoNavigator, opened: NavigatorEntry): boolean =>
  findChoice(navigator) < 0 && navigator.stack.entries.filter((it) => it !== opened).length > 1;

/** Back to the last choice of a way to pay. A link may have led past all of them: then home. */
export const chooseAgain = (core: SarvoCore): void => backTo(core, choices);

export const changeAmount = (core: SarvoCore): void => backTo(core, amounts);

function backTo(core: SarvoCore, places: typeof choices): void {
  const { stack } = core.navigator;
  const index = findChoice(core.navigator, places);
  if (index < 0) leaveRepayment(core);
  // From below: a summary that came to light on the way would show its own end.
  else for (const entry of stack.entries.slice(index + 1)) stack.pop(entry);
}
