import type { ScreenArguments, ScreenType, TypedOptions } from 'sarvo_core';
import { signInEntry } from 'tiro_auth';
import { IAppFeedback, Screens, type TabItem } from 'tiro_domain';
import type { Open } from './DeeplinkContext.ts';
import { leadHome } from './leadHome.ts';
import { NavigationHistoryToken } from './NavigationHistory.ts';

export const nothing: Open = () => {};

export const home: Open = ({ core }) => leadHome(core);

export const tab =
  (name: TabItem): Open =>
  ({ core }) =>
    leadHome(core, { tab: name });

/** Where the customer looks at it already, it stays: a second one would hide what they typed there. */
export const screen =
  <A extends ScreenArguments | undefined, R>(type: ScreenType<A, R>, ...options: TypedOptions<A>): Open =>
  ({ core: { navigator } }) =>
    navigator.isOnTop(type, options[0]?.arguments) ? undefined : navigator.pushTyped(type, ...options);

export const byCustomer =
  (whenGuest: Open, whenSignedIn: Open): Open =>
  async (context) =>
    ((await context.isGuest()) ? whenGuest : whenSignedIn)(context);

export const signIn: Open = async ({ core }) => {
  const entry = signInEntry(core);
  // Guests find it open when the app starts.
  if (core.di.get(NavigationHistoryToken).top !== entry.routeName) await core.navigator.pushTyped(entry);
};

export const webPage =
  (url: string, title?: string): Open =>
  ({ core }) =>
    core.navigator.pushTyped(Screens.WebViewScreen, {
      arguments: { url, title, showNavigationBar: true, showMenu: false },
    });

/** "/blog/" and the id of a post. */
export const blogPost: Open = ({ core, link: { parts } }) => {
  const [blogId] = parts.slice(4);
  if (parts.length === 5 && blogId) {
    void core.navigator.pushTyped(Screens.BlogDetailsScreen, { arguments: { blogId } });
  }
};

/** What the payment providers' apps and pages lead back with. */
export const repaymentResult: Open = (context) => {
  const previousRouteName = context.core.navigator.canPop()
    ? 'repayment_payment_summary_screen'
    : 'home_screen';
  const map = { deeplink: context.link.written, previousRouteName };
  void context.core.navigator.pushTyped(Screens.RepaymentPaymentResultScreen, { arguments: { map } });
};

export const generalFeedback: Open = ({ core }) =>
  afterASecond(() => core.di.getIfRegistered(IAppFeedback)?.showGeneralFeedback());

export const journeyFeedback: Open = ({ core, link }) => {
  const journeyId = link.query('journeyId');
  if (journeyId) afterASecond(() => core.di.getIfRegistered(IAppFeedback)?.showFeedback(journeyId));
};

/** So that the customer sees over what it opens. */
export const afterASecond = (show: () => void): void => void setTimeout(show, 1000);
