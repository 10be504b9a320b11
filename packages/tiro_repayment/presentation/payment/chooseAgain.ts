import type { SarvoCore } from 'sarvo_core';
import { leaveRepayment } from '../leaveRepayment.ts';

/** Where the way to pay is chosen. */
const choices = [
  'repayment_main_screen',
  'repayment_online_payment_screen',
  'repayment_method_selection_screen',
];

/** Back to the last choice of a way to pay. A link may have led past all of them: then home. */
export function chooseAgain(core: SarvoCore): void {
  const { stack } = core.navigator;
  const { entries } = stack;
  const index = entries.findLastIndex(({ content }) => choices.includes(content.name));
  if (index < 0) leaveRepayment(core);
  // From below: a summary that came to light on the way would show its own end.
  else for (const entry of entries.slice(index + 1)) stack.pop(entry);
}
