/*
 * Lays out the capture page from its props alone: a heading, the round frame with the camera in it
 * and, when the customer needs it, a shutter button. The frame turns to the success colour as soon
 * as a portrait is seen, while specific advice in the heading waits until the search has run late.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundFrame } from 'sarvo_camera/parts';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, spacing, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import type { FaceSeen } from './waitForPortrait.ts';

interface FaceCaptureViewProps {
  /**
   * May be false or null, which leaves the frame empty.
   */
  readonly camera: ReactNode;
  /** Nothing until the camera has looked. */
  readonly seen: FaceSeen | undefined;
  /** The camera has looked for so long that the customer may need help. */
  readonly isLate: boolean;
  readonly onCapture: () => void;
}

/**
 * Names the text for each thing seen. The heading looks up what was seen only once it is late, and
 * 'unknown' before: 'noFace' gives the general instruction at first and faceNotSeen later.
 */
const advice = {
  portrait: 'selfieInstructionShortDescription',
  unknown: 'selfieInstructionShortDescription',
  noFace: 'faceNotSeen',
  severalFaces: 'faceNotAlone',
  partOfFace: 'faceCutOff',
} as const;

/** What the camera sees, and what keeps it from taking the picture. */
export function FaceCaptureView({ camera, seen, isLate, onCapture }: FaceCaptureViewProps) {
  const l10n = useL10n(L10nTiroInnovatrics);
  const { success, grey5 } = useColorTheme();
  // With 'unknown' the search gives up, so no picture will come by itself and the shutter is
  // offered at once.
  const isHelped = isLate || seen === 'unknown';
  return (
    <SarvoScaffold
      testID="__faceCaptureScreen__"
      appBar={<SarvoAppBar title={l10n.selfieInstruction} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              <View role="status">
                <MainHeading title={l10n[advice[(isLate && seen) || 'unknown']]} centerAlign />
              </View>
              <RoundFrame color={seen === 'portrait' ? success : grey5}>{camera}</RoundFrame>
            </View>
          }
          footer={
            isHelped && (
              <FooterButton
                text={l10n.selfieInstructionButton}
                onPressed={onCapture}
                testID="__faceCaptureButton__"
              />
            )
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.l, padding: spacing.m },
});
