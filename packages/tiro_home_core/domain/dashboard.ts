/** What the customer's dashboard shows, in this order. */
export interface UserWidgetsList {
  readonly widgets: readonly UserWidget[];
}

export interface UserWidget {
  readonly id: string;
}

/** One shortcut of the action belt. */
export interface UserActionBeltWidget {
  readonly id?: string | undefined;
  readonly title?: string | undefined;
  readonly description?: string | undefined;
  /** The link that a tap opens. */
  readonly actionUrl?: string | undefined;
  readonly iconUrl?: string | undefined;
  readonly trackingLabel?: string | undefined;
  readonly badge?: string | undefined;
  /** Shown only while this flag is on. */
  readonly featureFlagName?: string | undefined;
}
