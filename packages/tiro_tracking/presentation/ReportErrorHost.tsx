import { useBlocListener } from 'sarvo_bloc';
import { useDependency, useNavigator, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Logger } from 'sarvo_shared_core';
import { showToast } from 'sarvo_ui';
import { ReportErrorScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { ReportErrorCubit } from '../application/ReportErrorCubit.ts';
import { IDiagnosticsRepository } from '../domain/IDiagnosticsRepository.ts';

export function ReportErrorHost() {
  const l10n = useL10n(L10nSarvoUiComponents);
  const navigator = useNavigator();
  const diagnostics = useDependency(IDiagnosticsRepository);
  const logger = useDependency(Logger);
  const cubit = useOwnBloc(() => new ReportErrorCubit(diagnostics, logger));
  useBlocListener(cubit, (_, state) => {
    if (state === 'failed') showToast(l10n.somethingWentWrong);
    if (state !== 'reported') return;
    showToast(l10n.reportSubmitted);
    void navigator.toMainScreen();
  });
  return <ReportErrorScreen onSubmit={() => void cubit.reportError()} />;
}
