import { useBloc } from 'sarvo_bloc';
import { deletePicture } from 'sarvo_camera/parts';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import type { InnovatricsIdCardArguments } from 'tiro_domain';
import { IdCardCubit } from '../../application/cards/IdCardCubit.ts';
import { cardAttempts, idCardRepository } from '../../infrastructure/cards/cardServices.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { CardDetails } from '../details/CardDetails.tsx';
import { CardCapture } from './CardCapture.tsx';
import { CardInstruction } from './CardInstruction.tsx';
import { CardSelection } from './CardSelection.tsx';
import { tellReadingProblem } from './tellReadingProblem.ts';

/** The customer photographs their identity card, and confirms what stands on it. */
export function IdCardScreen(journey: InnovatricsIdCardArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroInnovatrics);
  const cubit = useOwnBloc(
    () =>
      new IdCardCubit(journey, {
        repository: idCardRepository(di),
        attempts: cardAttempts(di),
        keepsPictures: di.get(IFeatureFlagRepository).isEnabledCached('us_83509_cache_document_async'),
        deletePicture,
        tell: (problem) => tellReadingProblem(di, navigator, problem),
      }),
  );
  const { step, document, card } = useBloc(cubit);
  switch (step) {
    case 'selection':
      return (
        <CardSelection
          isBypassed={journey.bypassSelection === true}
          onSelected={(chosen) => cubit.choose(chosen)}
        />
      );
    case 'instruction':
      return <CardInstruction onContinue={() => cubit.photograph()} />;
    case 'capture':
      return (
        <CardCapture
          sides={document?.documentSide === 1 ? ['front'] : ['front', 'back']}
          onTaken={(pictures) => void cubit.read(pictures)}
          onGivenUp={() => cubit.giveUp()}
        />
      );
    case 'reading':
      return (
        <SarvoScaffold
          testID="__idCardPreviewLoadingScreen__"
          body={<WaitingScreen title={l10n.loadingTitle} />}
        />
      );
    case 'details':
      return (
        card && (
          <CardDetails
            card={card}
            journey={journey}
            isConfirmed={document === undefined}
            numberPattern={document?.regExp}
            onConfirmed={close}
            onRetake={() => cubit.retake()}
          />
        )
      );
  }
}
