/*
 * Turns views, taps and going back into analytics events about pending actions. The public methods
 * pick the action, category and label, and `#send` adds the user properties and passes the event
 * to the tracking service. Nothing is remembered between calls, so reporting a thing once and in
 * the right order is up to the caller. Titles come from a function given at construction, which
 * keeps the texts out of this class.
 */
import type { PendingActionModel, SarvoTrackingService } from 'sarvo_shared_core';

const user = { Prop_user_type: 'existing_user' };
/**
 * Passed in place of `user`, not merged with it by `#send`, so it has to repeat the user's
 * properties.
 */
const card = { ...user, cd_loan_type: 'pellor_card' };

/** What analytics hear of the customer's pending actions, on whichever screen they stand. */
export class PendingActionsTracking {
  readonly #tracking: SarvoTrackingService;
  readonly #titleOf: (action: PendingActionModel) => string;

  constructor(tracking: SarvoTrackingService, titleOf: (action: PendingActionModel) => string) {
    this.#tracking = tracking;
    this.#titleOf = titleOf;
  }

  trackBack(): void {
    this.#send('click', 'loan_origination_pending_action', 'back_button');
  }

  /** `isOwnScreen`: the actions fill a screen of their own. */
  trackList(actions: readonly PendingActionModel[], isOwnScreen = true): void {
    this.#send('view', 'home_dashboard', 'pending_Action');
    if (isOwnScreen) this.#send('view', 'screen_view', 'my_pending_action');
    // Only a sole action is reported in detail; for none, or for two and more, the general events
    // above are all.
    const [only, ...others] = actions;
    if (only === undefined || others.length > 0) return;
    const isSignature = only.type === 'transactionSignature';
    // Past this line the type is either `transactionSignature` or `loanApplication`, which is why
    // the `else` below can stand for the latter.
    if (!isSignature && only.type !== 'loanApplication') return;
    if (isSignature) this.#send('view', 'screen_view', 'loan_origination_pending_action', card);
    else this.#send('view', 'screen_view', 'loan_origination_welcome_back');
    this.#send('view', 'loan_origination_pending_action', this.#titleOf(only), card);
  }

  trackRow(): void {
    this.#send('view', 'my_pending_actions', 'standalone_signature', card);
  }

  /** Without an action, on several at once. `isInList`: on the screen that lists them all. */
  trackTap(action: PendingActionModel | undefined, isInList: boolean): void {
    // Sent for each tap, and the only event when `action` is undefined. A signature adds one more,
    // or two in the list; a `loanApplication` adds one in either place.
    this.#send('click', 'home_dashboard', 'pending_Action');
    if (action?.type === 'transactionSignature') {
      this.#send('click', 'loan_origination_pending_action', this.#titleOf(action), card);
      if (isInList) this.#send('click', 'my_pending_actions', 'standalone_signature', card);
    }
    if (action?.type === 'loanApplication') {
      this.#send('click', 'loan_origination_welcome_back', 'lets_start');
    }
  }

  #send(
    action: string,
    category: string,
    label: string,
    userPropertyMap: Record<string, string> = user,
  ): void {
    this.#tracking.trackAnalyticsEvent({ action, category, label, userPropertyMap });
  }
}
