import { useBlocListener } from 'sarvo_bloc';
import { useDependency, useNavigator, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Logger } from 'sarvo_shared_core';
import { showToast } from 'sarvo_ui';
import { ReportErrorScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { ReportErrorCubit } from '../application/ReportErrorCubit.ts';
import { IDiagnosticsRepository } from '../domain/IDiagnosticsRepository.ts';

interface ReportErrorHostProps {
  /** Sends a report made earlier, in place of what the app has done by now. Fails when it does not arrive. */
  readonly send?: () => Promise<void>;
}

/** The customer sends the lender what helps to find a fault. */
export function ReportErrorHost({ send }: ReportErrorHostProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const navigator = useNavigator();
  const diagnostics = useDependency(IDiagnosticsRepository);
  const logger = useDependency(Logger);
  const sendLatest = async () => diagnostics.sendLogs(await diagnostics.getLogs());
  const cubit = useOwnBloc(() => new ReportErrorCubit(send ?? sendLatest, logger));
  useBlocListener(cubit, (_, state) => {
    if (state === 'failed') showToast(l10n.somethingWentWrong);
    if (state !== 'reported') return;
    showToast(l10n.reportSubmitted);
    void navigator.toMainScreen();
  });
  return <ReportErrorScreen onSubmit={() => void cubit.reportError()} />;
}
