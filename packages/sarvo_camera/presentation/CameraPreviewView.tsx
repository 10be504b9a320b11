/*
 * Lays out the camera screen from its props alone. Whether there is a document decides on the
 * title, the frame and the test IDs; whether there is a picture decides between the live camera
 * with a capture button and the photo with confirm and retake. The camera comes in as a ready
 * node, so the view can be shown without one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  HorizontalButtonsLayout,
  MainHeading,
  PrimaryButton,
  radius,
  SarvoText,
  SecondaryButton,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nSarvoCamera } from '../l10n/L10nSarvoCamera.ts';
import { Photo } from './Photo.tsx';
import { RoundFrame } from './RoundFrame.tsx';

interface CameraPreviewViewProps {
  /** None for a selfie. */
  readonly document?: { readonly title: string; readonly face: string } | undefined;
  /** Of the face that was just taken. */
  readonly picture: string | undefined;
  /**
   * Shown only while there is no picture. The screen passes false while the camera must be off.
   */
  readonly camera: ReactNode;
  /** None until the camera is open. */
  readonly onCapture: (() => void) | undefined;
  readonly onRetake: () => void;
  readonly onConfirm: () => void;
}

/** On lower screens, nobody would see below the picture which face of the document is wanted. */
const lowest = 640;

export function CameraPreviewView(props: CameraPreviewViewProps) {
  const { document, picture, camera, onCapture, onRetake, onConfirm } = props;
  const l10n = useL10n(L10nSarvoCamera);
  // Decides where the name of the face stands: above the frame at a height of 639, below it from
  // 640 on.
  const isLow = useWindowDimensions().height < lowest;
  const isTaken = picture !== undefined;
  // The list for a selfie has one entry, so taken is undefined there and a finished selfie has no
  // heading.
  const [live, taken] = document ? [l10n.docPicDisclaimer, l10n.docConfirmationMsg] : [l10n.takeSelfieDesc];
  const advice = isTaken ? taken : live;
  // The photo replaces the camera node rather than covering it, so the two are never mounted
  // together here.
  const content = isTaken ? (
    <Photo
      picture={picture}
      label={document?.face ?? l10n.takeSelfieTitle}
      isWhole={document !== undefined}
    />
  ) : (
    camera
  );
  // Made once and placed above or below the frame. For a selfie the text has no content.
  const face = <SarvoText.subtitle1>{document?.face}</SarvoText.subtitle1>;
  return (
    <SarvoScaffold
      testID={document ? '__documentCaptureScreen__' : '__selfieCaptureScreen__'}
      appBar={<SarvoAppBar title={document?.title ?? l10n.takeSelfieTitle} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              {advice !== undefined && <MainHeading title={advice} centerAlign />}
              {isLow && face}
              {document ? <DocumentFrame>{content}</DocumentFrame> : <RoundFrame>{content}</RoundFrame>}
              {!isLow && face}
            </View>
          }
          footer={
            <HorizontalButtonsLayout
              primaryButton={
                isTaken ? (
                  <PrimaryButton
                    text={l10n.confirm.toUpperCase()}
                    onPressed={onConfirm}
                    testID={document ? 'camera_confirm_button' : '__confirm_button__'}
                  />
                ) : (
                  <PrimaryButton
                    text={l10n.capture.toUpperCase()}
                    onPressed={onCapture}
                    testID={document ? 'camera_capture_button' : '__capture__button'}
                  />
                )
              }
              secondaryButton={
                isTaken ? (
                  <SecondaryButton
                    text={l10n.retake.toUpperCase()}
                    onPressed={onRetake}
                    testID={document ? 'camera_retake_button' : '__retake_button__'}
                  />
                ) : undefined
              }
            />
          }
        />
      }
    />
  );
}

/**
 * Measured from the window, so the frame gets a new size when the phone is turned.
 */
function DocumentFrame({ children }: { readonly children: ReactNode }) {
  const { grey7 } = useColorTheme();
  const { width, height } = useWindowDimensions();
  // A window of 400 by 800 gives 360 by 400. Past a width of about 622 the frame stays at 560, so
  // it doesn't stretch across a wide browser window.
  const size = { width: Math.min(0.9 * width, 560), height: 0.5 * height };
  return <View style={[styles.document, size, { backgroundColor: grey7 }]}>{children}</View>;
}

/**
 * The hidden overflow cuts the camera and the photo to the rounded corners. With flexGrow a short
 * page fills the room it has, and its content sits in the middle.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.m, padding: spacing.m },
  document: { overflow: 'hidden', borderRadius: radius.m },
});
