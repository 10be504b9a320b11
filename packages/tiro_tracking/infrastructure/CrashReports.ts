import type { ICrashReporter } from 'sarvo_shared';

/** Reports nothing where the market or the build has no crash reporter. The log brings the errors. */
export class CrashReports {
  readonly #reporter: ICrashReporter | null;

  constructor(reporter: ICrashReporter | null) {
    this.#reporter = reporter;
  }

  async init(): Promise<void> {
    await this.#reporter?.setCollectionEnabled(true);
  }

  updateUserIdentifier(userId: string): void {
    this.#reporter?.setUserIdentifier(userId);
  }

  /** The client id of the analytics, under which reports and events find each other. */
  updateGaClientId(clientId: string | undefined): void {
    this.#reporter?.setCustomKey('ga_client_id', clientId ?? '');
  }
}
