import { token } from 'sarvo_core';
import type { SarvoTrackingService } from 'sarvo_shared_core';

/** The screens at which the start is over. */
type StartupMeasurementOrigin = 'chooseLanguageScreen' | 'lockScreen' | 'mainScreen';

/** Reports once how long the customer waited for the app. */
export class StartupMeasurementService {
  readonly #tracking: SarvoTrackingService;
  #startedAt: number | undefined;
  #isStopped = false;

  constructor(tracking: SarvoTrackingService) {
    this.#tracking = tracking;
  }

  startMeasure(): void {
    this.#startedAt = performance.now();
  }

  /** Only the first call counts. */
  stopMeasure(origin: StartupMeasurementOrigin): void {
    if (this.#isStopped) return;
    this.#isStopped = true;
    const end = performance.now();
    const milliseconds = Math.floor(end - (this.#startedAt ?? end));
    this.#tracking.trackAnalyticsEvent({
      action: origin,
      category: 'startup_measurement',
      label: String(milliseconds),
    });
  }
}
export const StartupMeasurementServiceToken = token<StartupMeasurementService>('StartupMeasurementService');
