/** What the menu of a text field offers. */
export interface ToolbarOptions {
  readonly copy: boolean;
  readonly cut: boolean;
  readonly paste: boolean;
  readonly selectAll: boolean;
}

/** For what is the customer's own, such as a password: it may be pasted into the field, but not taken from there. */
export const onlyInto: ToolbarOptions = { copy: false, cut: false, paste: true, selectAll: true };
