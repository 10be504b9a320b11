import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type ServiceLocator, useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { Logger } from 'sarvo_shared_core';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { VnLoanSignatureApi } from 'selfcareapi';
import { PosCheckCubit } from '../../application/visit/PosCheckCubit.ts';
import type { PosCheckScreenArguments } from '../../domain/SignatureScreens.ts';
import { stepWatchServices } from '../../infrastructure/signingServices.ts';
import { PosCheckRepository } from '../../infrastructure/visit/PosCheckRepository.ts';
import { VisitInformation } from './VisitInformation.tsx';

/** Stays only if the customer has to go to a shop before they can sign. */
export function PosCheckScreen({ applicationCode, currentFormId, ...visit }: PosCheckScreenArguments) {
  const { di } = useSarvoCore();
  const { close } = useEntry();
  const cubit = useOwnBloc(() => new PosCheckCubit(servicesOf(di), applicationCode, currentFormId));
  const { isError, isVisitNeeded } = useBloc(cubit);
  const check = () => void cubit.check();
  useBlocListener(cubit, (previous, { outcome }) => {
    if (outcome !== undefined && previous.outcome === undefined)
      void di.get(IAppLock).navigateSafe(() => close(outcome));
  });
  useOnOpened(check);
  if (isVisitNeeded) return <VisitInformation {...visit} />;
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar />}
      body={
        <AdvancedRetryContainer
          isLoading={!isError}
          isLoaded={false}
          isError={isError}
          onRetry={check}
          screenName="pos_check"
        >
          {null}
        </AdvancedRetryContainer>
      }
    />
  );
}

const servicesOf = (di: ServiceLocator) => ({
  visits: new PosCheckRepository(di.get(VnLoanSignatureApi), di.get(Logger)),
  ...stepWatchServices(di),
});
