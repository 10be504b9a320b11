/** What an element's property holds, as the back-end reads it. */
export interface FormPropertyValue {
  /** The element's. */
  readonly id: string;
  readonly property: string;
  readonly value?: string | undefined;
}
