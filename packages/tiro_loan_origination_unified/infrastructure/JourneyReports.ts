/*
 * Collects a diagnostic report when an application fails to start, keeps it on the device and
 * sends it on request, at most one being offered per two days. prepare decides whether there is
 * something to offer and stores it; send delivers the stored report and notes the time, which
 * makes prepare refuse until two days have passed. The state lives in storage under two keys and
 * not in the object, so separate instances over the same storage agree.
 */
import { asText, KubStorageProvider, keepIfPossible } from 'kub_storage';
import { err, ok, type Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import {
  type DateTime,
  epochMilliseconds,
  IFeatureFlagRepository,
  Logger,
  now,
  parseDateTime,
  toIsoText,
} from 'sarvo_shared_core';
import { IDiagnosticsRepository, type ReportErrorModel } from 'tiro_tracking';

interface Services {
  readonly storage: KubStorageProvider;
  readonly diagnostics: IDiagnosticsRepository;
  readonly flags: Pick<IFeatureFlagRepository, 'hasFeatureFlag'>;
  readonly logger: Logger;
}

const keys = { report: 'ulo_report_errors', sentAt: 'ulo_report_errors_send' } as const;
const twoDays = 48 * 60 * 60 * 1000;
/**
 * Strictly newer than 48 hours: a time exactly 48 hours back is no longer recent.
 */
const isRecent = (time: DateTime) => epochMilliseconds(time) > Date.now() - twoDays;

/** What the app did before an application could not start, for the customer to send it to the lender. */
export class JourneyReports {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  /** Keeps what happened, and tells whether the customer may send it now. The first failure of two days counts. */
  async prepare(): Promise<boolean> {
    const { storage, diagnostics, flags, logger } = this.#services;
    const isOn = await flags.hasFeatureFlag('tiro.enable_workflow_diagnostic_logs');
    if (!isOn.unwrapOr(false)) return false;
    const sentAt = await storage.get(keys.sentAt, (text) => parseDateTime(asText(text)));
    // Checked before anything is collected, so a recent sending costs no further call for logs.
    if (sentAt && isRecent(sentAt)) return false;
    const kept = await this.#read();
    // A recent report that is still unsent is offered again rather than replaced, so the customer
    // sends the first failure and not the latest. An older one is overwritten by the insert below.
    if (kept && isRecent(parseDateTime(kept.createdAt))) return true;
    const report = await diagnostics.getLogs();
    if (report.isErr()) return false;
    await keepIfPossible(logger, () => storage.insert(keys.report, JSON.stringify(report.value)));
    return true;
  }

  /** What does not arrive is kept. */
  async send(): Promise<Result<void, unknown>> {
    const { storage, diagnostics, logger } = this.#services;
    const kept = await this.#read();
    // With no readable report in storage, the logs are collected on the spot.
    const report = kept ? ok(kept) : await diagnostics.getLogs();
    if (report.isErr()) return err(report.error);
    const sent = await diagnostics.sendLogs(report.value);
    // Returning here leaves the stored report and the sending time untouched, so the next call
    // sends the same report again.
    if (sent.isErr()) return sent;
    await keepIfPossible(logger, async () => {
      await storage.delete(keys.report);
      await storage.insert(keys.sentAt, toIsoText(now()));
    });
    return sent;
  }

  /**
   * Removes the sending time too, so the next prepare is not held back by an earlier sending.
   */
  async forget(): Promise<void> {
    const { storage, logger } = this.#services;
    await keepIfPossible(logger, async () => {
      await storage.delete(keys.report);
      await storage.delete(keys.sentAt);
    });
  }

  async #read(): Promise<ReportErrorModel | undefined> {
    try {
      // A missing entry is parsed as 'null' and ends up undefined. Text that is not JSON lands in
      // the catch and counts as no report as well.
      return JSON.parse((await this.#services.storage.get(keys.report, asText)) ?? 'null') ?? undefined;
    } catch {
      return undefined;
    }
  }
}

export const journeyReports = (di: ServiceLocator) =>
  new JourneyReports({
    storage: di.get(KubStorageProvider),
    diagnostics: di.get(IDiagnosticsRepository),
    flags: di.get(IFeatureFlagRepository),
    logger: di.get(Logger),
  });
