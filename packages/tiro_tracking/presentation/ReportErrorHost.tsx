/*
 * Connects the report screen to a submission, which runs either the `send` it was given or one
 * that collects the current logs and sends them. Both give a `Result`, from which the toast and
 * the way home follow.
 */
import { err, type Result } from 'neverthrow';
import { Submission } from 'sarvo_bloc';
import { useDependency, useNavigator, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showSarvoToast } from 'sarvo_ui';
import { ReportErrorScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { IDiagnosticsRepository } from '../domain/IDiagnosticsRepository.ts';

interface ReportErrorHostProps {
  /** Sends a report made earlier, in place of what the app has done by now. */
  readonly send?: () => Promise<Result<void, unknown>>;
}

/** The customer sends the lender what helps to find a fault. */
export function ReportErrorHost({ send }: ReportErrorHostProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const navigator = useNavigator();
  const diagnostics = useDependency(IDiagnosticsRepository);
  const sendLatest = async () => {
    const report = await diagnostics.getLogs();
    // A failure to collect the logs is passed on as the result, so the customer gets the same
    // error toast as when sending fails.
    return report.isOk() ? diagnostics.sendLogs(report.value) : err(report.error);
  };
  const reports = useOwnBloc(() => new Submission(send ?? sendLatest));
  const submit = async () => {
    const sent = await reports.submit();
    // Without a result there is nothing to tell, so neither toast nor navigation follows.
    if (!sent) return;
    const isSuccess = sent.isOk();
    showSarvoToast({ isSuccess, message: isSuccess ? l10n.reportSubmitted : l10n.somethingWentWrong });
    if (isSuccess) void navigator.toMainScreen();
  };
  return <ReportErrorScreen onSubmit={() => void submit()} />;
}
