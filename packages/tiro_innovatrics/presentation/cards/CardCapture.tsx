import { useEffect, useEffectEvent, useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { deletePicture, PicturesCubit, showCameraFailure } from 'sarvo_camera/parts';
import { useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useUnsaved } from 'sarvo_ui';
import { trackCard } from '../../infrastructure/trackCapture.ts';
import { CameraAccessDenied } from '../shared/CameraAccessDenied.tsx';
import { CardPreview } from './CardPreview.tsx';
import { type CaptureProblem, type CardSide, captureDocument } from './captureDocument.ts';

interface CardCaptureProps {
  readonly sides: readonly CardSide[];
  /** Told where the pictures lie, one for each side. From now on they are the caller's, to use and to delete. */
  readonly onTaken: (pictures: readonly string[]) => void;
  /** The customer doesn't want to photograph the card, or can't. */
  readonly onGivenUp: () => void;
}

/** The camera opens for each side in turn, and the customer judges its picture. Fills a screen. */
export function CardCapture({ sides, onTaken, onGivenUp }: CardCaptureProps) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const [isRefusedForGood, setRefusedForGood] = useState(false);
  const cubit = useOwnBloc(() => new PicturesCubit(sides.length, { deletePicture, finish: onTaken }));
  const { pictures, index } = useBloc(cubit);
  const picture = pictures[index];
  const side = sides[index] ?? 'front';
  // Another side is confirmed already.
  useUnsaved(index > 0);

  const fail = async (problem: CaptureProblem) => {
    if (problem === 'refusedForGood') return setRefusedForGood(true);
    const reason = problem === 'refused' ? 'permissionNotGranted' : 'unexpected';
    await showCameraFailure(navigator, reason, 'document');
    onGivenUp();
  };
  const capture = useEffectEvent(() =>
    cubit.take(async () => {
      const taken = await captureDocument(core, side, () => !cubit.isClosed);
      if (taken.isErr()) await fail(taken.error);
      else if (taken.value === undefined && !cubit.back()) onGivenUp();
      return taken.unwrapOr(undefined);
    }),
  );
  // There are no places for pictures any more once they are handed over.
  const isMissing = index < pictures.length && picture === undefined && !isRefusedForGood;
  useEffect(() => {
    if (isMissing) void capture();
  }, [isMissing]);

  const onShown = useEffectEvent(() => trackCard(di, `${side}View`));
  useEffect(() => {
    if (picture !== undefined) onShown();
  }, [picture]);
  useOnTurnedBack(() => {
    if (picture !== undefined) trackCard(di, `${side}Exit`);
  });

  if (isRefusedForGood) return <CameraAccessDenied onAllowed={() => setRefusedForGood(false)} />;
  return (
    <CardPreview
      side={side}
      picture={picture}
      onConfirm={() => {
        trackCard(di, `${side}Confirm`);
        cubit.confirm();
      }}
      onRetake={() => {
        trackCard(di, `${side}Retake`);
        void cubit.retake();
      }}
    />
  );
}
