/*
 * Checks whether the customer must visit a shop, and closes itself with the outcome when the cubit
 * reaches one. Until then it shows loading, or an error with a retry; if a visit is needed, it
 * turns into VisitInformation.
 */
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { PosCheckCubit } from '../../application/visit/PosCheckCubit.ts';
import type { PosCheckScreenArguments } from '../../domain/SignatureScreens.ts';
import { stepWatchServices } from '../../infrastructure/signingServices.ts';
import { posCheckRepository } from '../../infrastructure/visit/posCheckRepository.ts';
import { VisitInformation } from './VisitInformation.tsx';

/** Stays only if the customer has to go to a shop before they can sign. */
export function PosCheckScreen(step: PosCheckScreenArguments) {
  // What is left in visit goes on to VisitInformation as props.
  const { journey, applicationCode, currentFormId, ...visit } = step;
  const { di } = useSarvoCore();
  const { close } = useEntry();
  const cubit = useOwnBloc(() => {
    const services = { visits: posCheckRepository(di), ...stepWatchServices(di, journey) };
    return new PosCheckCubit(services, applicationCode, currentFormId);
  });
  const { isError, isVisitNeeded } = useBloc(cubit);
  const check = () => void cubit.check();
  // Reacts only to the step from no outcome to one, so later states cannot close the screen twice.
  // Closing goes through the app lock's navigateSafe.
  useBlocListener(cubit, (previous, { outcome }) => {
    if (outcome !== undefined && previous.outcome === undefined)
      void di.get(IAppLock).navigateSafe(() => close(outcome));
  });
  useOnOpened(check);
  // Has to stay below the hooks, as React needs the same ones called on each render.
  if (isVisitNeeded) return <VisitInformation {...visit} />;
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar />}
      body={
        <AdvancedRetryContainer
          isLoading={!isError}
          isError={isError}
          onRetry={check}
          screenName="pos_check"
        />
      }
    />
  );
}
