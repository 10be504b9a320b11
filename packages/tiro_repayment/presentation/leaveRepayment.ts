import type { SarvoCore } from 'sarvo_core';
import { GlobalTrackingProperties } from 'sarvo_shared_core';

/** Back to the main screen. What analytics hear from there on is no part of the journey. */
export function leaveRepayment({ di, navigator }: SarvoCore): void {
  di.get(GlobalTrackingProperties).abTest = undefined;
  void navigator.toMainScreen();
}
