/*
 * Opens one of three camera screens at the press of a button and shows below the buttons what came
 * back. Each handler waits for the screen it pushed and then replaces the one shared result, so
 * only the latest outcome can be seen. Cards and selfies are shown as JSON, documents only by the
 * number of their pictures.
 */
import { randomUuid } from 'kub_platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraScreens } from 'sarvo_camera';
import { deletePicture } from 'sarvo_camera/parts';
import { useNavigator } from 'sarvo_core';
import { PrimaryButton, SarvoText, SecondaryButton, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';

const documentArgs = { title: 'Document', faceNames: ['Front', 'Back'] };

/** Developers try the cameras without a journey around them. */
export function InnovatricsDemoScreenVn() {
  const navigator = useNavigator();
  const [result, setResult] = useState('');
  const readCard = async () => {
    // Each try gets an id of its own, so it isn't taken for the continuation of an earlier one.
    const card = await navigator.pushTyped(Screens.IdCardScreen, {
      arguments: { flowInstanceId: randomUuid(), flowStage: '0BOD' },
    });
    setResult(card ? JSON.stringify(card) : '');
  };
  const takeSelfie = async () => {
    // Unlike the card, each selfie runs under the same id, so whatever is kept under that id
    // carries over from one try to the next.
    const selfie = await navigator.pushTyped(Screens.InnovatricsSelfieScreen, {
      arguments: { flowInstanceId: 'example', flowStage: 'BOD99', countryCode: 'universal' },
    });
    setResult(selfie ? JSON.stringify(selfie) : '');
  };
  const takeDocument = async () => {
    const pictures = await navigator.pushTyped(CameraScreens.CameraPreviewScreen, {
      arguments: { cameraType: 'document', documentArgs },
    });
    setResult(pictures ? `${pictures.length} pictures` : '');
    // Nobody else gets these pictures, so they are deleted here once they are counted. Without
    // pictures the list is empty and Promise.all resolves at once.
    await Promise.all(pictures?.map(deletePicture) ?? []);
  };
  return (
    <SarvoScaffold
      testID="__innovatrics_demo_screen__"
      appBar={<SarvoAppBar title="Innovatrics Demo" />}
      body={
        <View style={styles.page}>
          <PrimaryButton text="id card details screen" onPressed={() => void readCard()} />
          <PrimaryButton text="Passive Liveness" onPressed={() => void takeSelfie()} />
          <SecondaryButton text="Document Camera" onPressed={() => void takeDocument()} />
          <SarvoText.body2>{result}</SarvoText.body2>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ page: { gap: spacing.m, padding: spacing.m } });
