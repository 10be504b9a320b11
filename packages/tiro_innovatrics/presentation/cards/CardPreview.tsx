/*
 * Shows a picture of one side of the card and asks whether it will do. CardCapture owns the
 * picture and acts on the answer. While it has none to pass, a waiting page stands here instead.
 */
import { useWindowDimensions, View } from 'react-native';
import { Photo } from 'sarvo_camera/parts';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, PrimaryButton, SecondaryButton } from 'sarvo_ui';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { CapturePage } from '../shared/CapturePage.tsx';
import { OpeningCamera } from '../shared/OpeningCamera.tsx';
import type { CardSide } from './captureDocument.ts';

interface CardPreviewProps {
  readonly side: CardSide;
  /** None while the camera lies above. */
  readonly picture: string | undefined;
  readonly onConfirm: () => void;
  readonly onRetake: () => void;
}

/** Only a picture that can be read is worth sending. */
export function CardPreview({ side, picture, onConfirm, onRetake }: CardPreviewProps) {
  const l10n = useL10n(L10nTiroInnovatrics);
  const { width, height } = useWindowDimensions();
  // Stays below the hooks, which React needs in the same order whether or not there is a picture.
  if (picture === undefined) return <OpeningCamera title={l10n.idCardVn} />;
  const question = { front: l10n.idCardFrontInstructionPreview, back: l10n.idCardBackInstructionPreview };
  // A window 400 wide gives a frame of 340; one of 800 would give 680 and is held at 480. The
  // height is half the window's.
  const frame = { width: Math.min(0.85 * width, widest), height: 0.5 * height };
  return (
    <CapturePage
      title={l10n.reviewId}
      testID="__idCardPreviewScreen__"
      appBarTestID="__idCardPreviewAppBar__"
      primaryButton={
        <PrimaryButton text={l10n.usePhoto} onPressed={onConfirm} testID="__idCardPreviewConfirmButton__" />
      }
      secondaryButton={
        <SecondaryButton text={l10n.retake} onPressed={onRetake} testID="__idCardPreviewRetakeButton__" />
      }
    >
      <MainHeading title={question[side]} centerAlign />
      <View style={frame}>
        <Photo picture={picture} label={l10n[side]} isWhole />
      </View>
    </CapturePage>
  );
}

/**
 * Read only when the component renders, by which time the whole module has run, so it may stand
 * below its use.
 */
const widest = 480;
