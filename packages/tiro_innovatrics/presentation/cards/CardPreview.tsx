import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Photo } from 'sarvo_camera/parts';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, PrimaryButton, radius, SecondaryButton, useColorTheme } from 'sarvo_ui';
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
  const { grey7 } = useColorTheme();
  const { width } = useWindowDimensions();
  if (picture === undefined) return <OpeningCamera title={l10n.idCardVn} />;
  const question = { front: l10n.idCardFrontInstructionPreview, back: l10n.idCardBackInstructionPreview };
  const frame = { width: Math.min(0.85 * width, widest), backgroundColor: grey7 };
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
      <View style={[styles.frame, frame]}>
        <Photo picture={picture} label={l10n[side]} />
      </View>
    </CapturePage>
  );
}

const widest = 480;

const styles = StyleSheet.create({
  frame: { aspectRatio: 0.85 / 0.55, overflow: 'hidden', borderRadius: radius.m },
});
