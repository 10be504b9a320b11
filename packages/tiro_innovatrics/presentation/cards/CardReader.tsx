/*
 * Leads the customer from the choice of a document to a card that has been read, with one view for
 * each step. IdCardCubit holds the step and the data; the views only call its methods, and its
 * next state brings up the next view. The chosen document decides which sides CardCapture asks
 * for, the pictures go from there to cubit.read, and the finished card goes to children. The way
 * of the journey and the feature flags set the cubit's limits when it is made.
 */
import type { ReactNode } from 'react';
import { useBloc } from 'sarvo_bloc';
import { deletePicture } from 'sarvo_camera/parts';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { useUnsaved } from 'sarvo_ui';
import type { IdCardFormModel, InnovatricsIdCardArguments } from 'tiro_domain';
import { IdCardCubit } from '../../application/cards/IdCardCubit.ts';
import { type DocumentTypeItem, usualCard } from '../../domain/cards/CardReading.ts';
import { cardAttempts } from '../../infrastructure/CaptureAttempts.ts';
import { cardReadings } from '../../infrastructure/cards/cardReadings.ts';
import { WaitingForCard } from '../shared/WaitingForCard.tsx';
import { CardCapture } from './CardCapture.tsx';
import { CardInstruction } from './CardInstruction.tsx';
import { CardSelection } from './CardSelection.tsx';
import { tellReadingProblem } from './tellReadingProblem.ts';
import { UnsentCard } from './UnsentCard.tsx';

interface ReadCard {
  readonly card: IdCardFormModel;
  /** None for a card that was confirmed before. */
  readonly document: DocumentTypeItem | undefined;
  /**
   * Goes back to the cubit, so whoever draws the details can ask for new pictures without knowing
   * the steps.
   */
  readonly retake: () => void;
}

interface CardReaderProps extends InnovatricsIdCardArguments {
  /** Asks nobody which documents count. The classic way never does. */
  readonly isUsualCard?: boolean;
  /** Takes the screen once the card is read. */
  readonly children: (reading: ReadCard) => ReactNode;
}

/** The customer photographs their identity card, and the back-end reads it. Fills a screen. */
export function CardReader({ children, isUsualCard, ...journey }: CardReaderProps) {
  const { di, navigator } = useSarvoCore();
  const flags = di.get(IFeatureFlagRepository);
  const isClassic = journey.way === 'classic';
  const cubit = useOwnBloc(
    () =>
      new IdCardCubit(journey, {
        readings: cardReadings(di),
        attempts: cardAttempts(di),
        patience: patienceOf(journey, flags),
        onlyKind: isUsualCard || isClassic ? usualCard : undefined,
        keepsPictures: isClassic || flags.isEnabledCached('us_83509_cache_document_async'),
        deletePicture,
        // The cubit has no navigator of its own, so its messages reach the screen through this
        // function.
        tell: (message) => tellReadingProblem(navigator, message),
      }),
  );
  const { step, document, card, isUnavailable } = useBloc(cubit);
  // In these two steps there are pictures that haven't led to a card yet. As a hook it has to run
  // in each render, so it can't move into the switch.
  useUnsaved(step === 'reading' || step === 'unsent');
  switch (step) {
    case 'selection':
      return (
        <CardSelection
          isBypassed={journey.bypassSelection === true}
          onSelected={(chosen) => cubit.choose(chosen)}
        />
      );
    case 'instruction':
      return <CardInstruction document={document} onContinue={() => cubit.photograph()} />;
    // Only a documentSide of exactly 2 asks for the back as well. Any other number, or no
    // document, means the front alone.
    case 'capture':
      return (
        <CardCapture
          sides={document?.documentSide === 2 ? ['front', 'back'] : ['front']}
          onTaken={(pictures) => void cubit.read(pictures)}
          onGivenUp={() => cubit.giveUp()}
        />
      );
    case 'reading':
      return <WaitingForCard isTracked={isClassic} />;
    // Counts as offline unless the cubit says that the service is unavailable. The customer can
    // try the reading again or go back to the camera.
    case 'unsent':
      return (
        <UnsentCard
          isOffline={!isUnavailable}
          onRetry={() => void cubit.readAgain()}
          onRetake={() => cubit.photograph()}
        />
      );
    case 'details':
      // Without a card nothing is drawn, so children can rely on having one.
      return card && children({ card, document, retake: () => cubit.retake() });
  }
}

/**
 * Gives 3 for each way but the classic one, whatever the flag says. The classic way gets 7 with
 * the flag and 4 without it.
 */
function patienceOf({ way }: InnovatricsIdCardArguments, flags: IFeatureFlagRepository): number {
  if (way !== 'classic') return 3;
  return flags.isEnabledCached('us_85414_change_attempt_times') ? 7 : 4;
}
