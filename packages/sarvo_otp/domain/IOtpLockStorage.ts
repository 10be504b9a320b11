import type { OtpResponse } from './OtpResponse.ts';

/** Remembers by recipient how long no new code is sent, for when the customer opens the screen again. */
export interface IOtpLockStorage {
  get(recipient: string): Promise<OtpResponse | undefined>;
  set(recipient: string, response: OtpResponse): Promise<void>;
  delete(recipient: string): Promise<void>;
}
