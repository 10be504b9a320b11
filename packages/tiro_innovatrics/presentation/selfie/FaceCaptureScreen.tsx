import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Camera,
  type CameraHandle,
  deletePicture,
  FaceDetector,
  faceFinder,
  RoundFrame,
  showCameraFailure,
  useIsInFront,
} from 'sarvo_camera/parts';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Logger } from 'sarvo_shared_core';
import { MainHeading, spacing, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { waitForPortrait } from './waitForPortrait.ts';

/** Takes the picture by itself, once it shows one whole face. */
export function FaceCaptureScreen() {
  const { navigator } = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroInnovatrics);
  const { success, grey5 } = useColorTheme();
  const isInFront = useIsInFront();
  const [hasFace, setHasFace] = useState(false);
  const fail = async (failure: Parameters<typeof showCameraFailure>[1]) => {
    await showCameraFailure(navigator, failure, 'selfie');
    close();
  };
  return (
    <SarvoScaffold
      testID="__faceCaptureScreen__"
      appBar={<SarvoAppBar title={l10n.selfieInstruction} />}
      body={
        <View style={styles.page}>
          <MainHeading title={l10n.selfieInstructionShortDescription} centerAlign />
          <RoundFrame color={hasFace ? success : grey5}>
            {isInFront && (
              <WatchingCamera onSeen={setHasFace} onPortrait={close} onFailed={(it) => void fail(it)} />
            )}
          </RoundFrame>
        </View>
      }
    />
  );
}

interface WatchingCameraProps {
  readonly onSeen: (hasFace: boolean) => void;
  readonly onPortrait: (picture: string) => void;
  readonly onFailed: (failure: Parameters<typeof showCameraFailure>[1]) => void;
}

function WatchingCamera({ onSeen, onPortrait, onFailed }: WatchingCameraProps) {
  const { di } = useSarvoCore();
  const camera = useRef<CameraHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const watch = useEffectEvent(async (signal: AbortSignal) => {
    const logger = di.get(Logger);
    const faces = new FaceDetector(faceFinder, logger);
    const takePicture = async () => {
      if (!camera.current) throw new Error('The camera is closed');
      return camera.current.takePicture();
    };
    try {
      const hasMatchingFace = (picture: string) => faces.hasMatchingFace(picture);
      const picture = await waitForPortrait({ takePicture, hasMatchingFace, deletePicture, onSeen, signal });
      if (picture !== undefined) onPortrait(picture);
    } catch (error) {
      if (signal.aborted) return;
      logger.e('unexpected camera error when taking picture', error);
      onFailed('unexpected');
    }
  });
  useEffect(() => {
    if (!isReady) return;
    const search = new AbortController();
    void watch(search.signal);
    return () => search.abort();
  }, [isReady]);
  return <Camera ref={camera} type="selfie" onReady={() => setIsReady(true)} onFailed={onFailed} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.l, padding: spacing.m },
});
