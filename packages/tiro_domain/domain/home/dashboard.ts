/** What the customer's dashboard shows, in this order. */
export interface UserWidgetsList {
  readonly widgets: readonly UserWidget[];
}

export interface UserWidget {
  readonly id: string;
}

/** One shortcut of the action belt. */
export interface UserActionBeltWidget {
  readonly id: string;
  readonly title: string;
  readonly description: string;
  /** The link that a tap opens. */
  readonly actionUrl: string;
  readonly iconUrl: string;
  readonly trackingLabel: string;
  readonly badge: string;
  /** Shown only while this flag is on. */
  readonly featureFlagName: string;
}

export interface FeedbackCategory {
  readonly id: string;
  readonly title: string;
}

/** The main screen's tabs. */
export type TabItem = 'home' | 'loans' | 'promo' | 'communityDeals' | 'account';
