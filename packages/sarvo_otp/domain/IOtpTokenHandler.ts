import type { EntryHandle, SarvoNavigator } from 'sarvo_core';

/** Where a handler can go on from. It stays usable after the screen has left. */
export interface OtpScreenContext {
  readonly navigator: SarvoNavigator;
  /** The one-time-code screen itself, to close it or to put the next one in its place (`entry: screen.entry`). */
  readonly screen: EntryHandle;
}

/** Takes the token that proves a right code. The screen shows progress until the promise settles. */
export interface IOtpTokenHandler {
  onTokenRecieved(token: string, context: OtpScreenContext): Promise<void>;
}

/** Closes the screen with the token as its result. */
export class DefaultOtpTokenHandler implements IOtpTokenHandler {
  async onTokenRecieved(token: string, { screen }: OtpScreenContext): Promise<void> {
    screen.close(token);
  }
}
