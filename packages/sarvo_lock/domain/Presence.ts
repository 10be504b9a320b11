/** Whether the customer uses the app in another browser tab. */
export interface Presence {
  /** While this tab is not in front itself. */
  isInFrontElsewhere(): Promise<boolean>;
  /** Until this tab came to the front, just now. */
  wasInFrontElsewhere(): Promise<boolean>;
}
