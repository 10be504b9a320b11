/*
 * Runs the check of a card around CardDetailsView. One cubit holds the card and its saving,
 * another the pictures, and both reach the view through useBloc. An edit goes to details.change
 * and comes back as a new card, for which the problems are worked out again. Confirming saves and
 * ends in onConfirmed, while retaking asks first, then closes both cubits and leaves the rest to
 * onRetake.
 */
import { IPlatformService } from 'kub_platform';
import { useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { deletePicture, keepPicture } from 'sarvo_camera/parts';
import { fetchAhead, type SarvoNavigator, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { now, useFeatureFlag } from 'sarvo_shared_core';
import { showNetworkIssueDialog, showQuestion, showSarvoToast, useIsChanged, useUnsaved } from 'sarvo_ui';
import { type IdCardResult, Screens } from 'tiro_domain';
import { CardDetailsCubit, type CardToCheck } from '../../application/details/CardDetailsCubit.ts';
import { CardPicturesCubit } from '../../application/details/CardPicturesCubit.ts';
import type { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';
import { cardProblemsOf } from '../../domain/details/cardProblems.ts';
import { cardWindows, classicWindows } from '../../domain/details/dates.ts';
import { idCardRepository } from '../../infrastructure/cards/idCardRepository.ts';
import { trackCard } from '../../infrastructure/trackCapture.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { WaitingForCard } from '../shared/WaitingForCard.tsx';
import { CardDetailsView } from './CardDetailsView.tsx';

interface CardDetailsProps extends CardToCheck {
  /** What the back-end expects of numbers on this kind of document. */
  readonly numberPattern?: string | undefined;
  readonly onConfirmed: (result: IdCardResult) => void;
  readonly onRetake: () => void;
}

/** The customer checks and corrects what was read from their card. Fills a screen, and leaves closing it to its owner. */
export function CardDetails({ numberPattern, onConfirmed, onRetake, ...toCheck }: CardDetailsProps) {
  // toCheck.card is the card as it was handed in, while the card from the cubit carries the edits.
  // cardProblemsOf gets both, so the two must not be mixed up.
  const { di, navigator } = useSarvoCore();
  const { way } = toCheck.journey;
  // One of two grounds for showing the expiry date: the classic way has it whatever this flag
  // says.
  const isUnified = useFeatureFlag('us_78307_unified_package_vn');
  const warnsOfOldCards = useFeatureFlag('us_86784_alert_old_nid');
  // A form that stays open over midnight keeps its rules.
  const [dates] = useState(() => (way === 'classic' ? classicWindows : cardWindows)(now().toPlainDate()));
  const details = useOwnBloc(
    () =>
      new CardDetailsCubit(toCheck, {
        repository: idCardRepository(di),
        tell: (failure) => tellOfSaving(navigator, failure),
        finish: onConfirmed,
      }),
  );
  const cardPictures = useOwnBloc(
    () =>
      new CardPicturesCubit(toCheck.card, {
        repository: idCardRepository(di),
        keepPicture,
        deletePicture,
      }),
  );
  // What remains in state, isSaving among it, is spread into the view first, so the props named
  // after it win.
  const { card, isLoading, ...state } = useBloc(details);
  const pictures = useBloc(cardPictures);
  const isChanged = useIsChanged(card);
  // What was just photographed is nowhere else yet.
  useUnsaved(isChanged || !toCheck.isConfirmed);

  useOnOpened(() => {
    fetchAhead(() => navigator.prepare(Screens.AddressSearch));
    // The classic way has told so while the card was read.
    if (way !== 'classic' || toCheck.isConfirmed) trackCard(di, 'loadingView');
    trackCard(di, 'detailsView');
  });

  // Stands below the hooks, because React needs the same hooks in the same order on every render,
  // loading or not.
  if (isLoading) return <WaitingForCard />;
  return (
    <CardDetailsView
      {...state}
      card={card}
      pictures={pictures}
      onReloadPictures={() => void cardPictures.load()}
      problems={cardProblemsOf(card, { dates, way, numberPattern, read: toCheck.card })}
      dates={dates}
      hasExpiryDate={isUnified || way === 'classic'}
      warnsOfOldCards={warnsOfOldCards}
      journey={toCheck.journey}
      onChanged={(changes) => details.change(changes)}
      onConfirm={async () => {
        // Not awaited, so saving starts at once and does not hang on the package info, which only
        // the tracking needs.
        void details.confirm();
        const { buildNumber } = await di.get(IPlatformService).getPackageInfo();
        trackCard(di, 'detailsConfirm', `${toCheck.journey.flowInstanceId}@${buildNumber}`);
      }}
      onRetake={async () => {
        if (!(await isRetakeWanted(navigator))) return;
        // What they have still to tell has no place above the camera.
        details.close();
        cardPictures.close();
        onRetake();
      }}
    />
  );
}

/** The pictures and all corrections go with it. */
async function isRetakeWanted(navigator: SarvoNavigator): Promise<boolean> {
  const { retakeDialogTitle, retakeDialogContent, retake, close } = L10nTiroInnovatrics;
  const answer = await showQuestion(navigator, {
    title: retakeDialogTitle,
    text: retakeDialogContent,
    button: retake,
    otherButton: close,
  });
  // Only a plain true gives the pictures up. Whatever else the question ends with keeps the form
  // and its corrections.
  return answer === true;
}

/**
 * Gives true only when the network dialog was answered with true. Other failures show a toast,
 * which is not waited for, and give false.
 */
async function tellOfSaving(
  navigator: SarvoNavigator,
  { case: reason }: BiometricsFailure,
): Promise<boolean> {
  if (reason === 'networkIssue') return (await showNetworkIssueDialog(navigator)) === true;
  showSarvoToast({ isSuccess: false });
  return false;
}
