import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { PrimaryButton, SarvoText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';

/** Developers take a selfie without a journey around it. */
export function InnovatricsDemoScreenVn() {
  const navigator = useNavigator();
  const [result, setResult] = useState('');
  const takeSelfie = async () => {
    const selfie = await navigator.pushTyped(Screens.InnovatricsSelfieScreen, {
      arguments: { flowInstanceId: 'example', flowStage: 'BOD99', countryCode: 'universal' },
    });
    setResult(selfie ? JSON.stringify(selfie) : '');
  };
  return (
    <SarvoScaffold
      testID="__innovatrics_demo_screen__"
      appBar={<SarvoAppBar title="Innovatrics Demo" />}
      body={
        <View style={styles.page}>
          <PrimaryButton text="Passive Liveness" onPressed={() => void takeSelfie()} />
          <SarvoText.body2>{result}</SarvoText.body2>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ page: { gap: spacing.m, padding: spacing.m } });
