/*
 * Turns a homeaction link into a screen by its fifth part: homeaction/42 leads home with messageId
 * 42, through behindSignIn, while showGetALoan opens a web page directly if phoneOffersUrl is set.
 */
import { hosts } from 'tiro_config';
import { behindSignIn } from './behindSignIn.ts';
import type { Open } from './DeeplinkContext.ts';
import { leadHome } from './leadHome.ts';
import { webPage } from './targets.ts';

/** "/homeaction/showGetALoan", or "/homeaction/" and the name of a quick action. */
export const homeAction: Open = (context) => {
  const { parts } = context.link;
  const [action] = parts.slice(4);
  // An extra part, as in homeaction/42/more, or an empty name opens nothing.
  if (parts.length !== 5 || !action) return;
  if (action === 'showGetALoan' && hosts.phoneOffersUrl) return webPage(hosts.phoneOffersUrl)(context);
  const open: Open = ({ core }) => leadHome(core, { tab: 'home', tabArguments: { messageId: action } });
  return behindSignIn(open)(context);
};
