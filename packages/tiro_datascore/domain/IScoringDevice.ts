import type { CollectionTemplate } from './CollectionTemplate.ts';

export interface CollectionOrder {
  readonly eventCode: string;
  /** None where it could not be had. */
  readonly template: CollectionTemplate | undefined;
}

export interface ScoringUpload {
  readonly accessToken: string;
  readonly isInsider: boolean;
  /** What was collected, as JSON. */
  readonly data: string;
}

/** What collecting takes from the platform. All of it may fail. */
export interface IScoringDevice {
  getRequiredPermissions(template: CollectionTemplate): Promise<readonly string[]>;
  /** Has the system ask the customer, whose answers change nothing of what follows. */
  askForPermissions(names: readonly string[]): Promise<void>;
  collect(order: CollectionOrder): Promise<string>;
  /** Brings it to the back-end, perhaps later. */
  send(upload: ScoringUpload): Promise<void>;
}
