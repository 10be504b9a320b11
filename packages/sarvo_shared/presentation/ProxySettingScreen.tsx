/*
 * Shows the proxy's address from the cubit in a text field and hands an edited one back to it.
 * Typing changes the local state only; the cubit hears of it when a button is pressed, and the
 * second button sends an empty address.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { InputText, PrimaryButton, SecondaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { ProxyCubitToken } from 'tiro_api';

/** Lets a developer send the app's traffic through a computer of theirs. */
export function ProxySettingScreen() {
  const proxy = useDependency(ProxyCubitToken);
  const address = useBloc(proxy);
  const [typed, setTyped] = useState(address);
  useEffect(() => proxy.init(), [proxy]);
  // The cubit's address can change after the first render, for instance once `init` has run.
  // Without this, "Set proxy" would send the older address that `typed` began with.
  useEffect(() => setTyped(address), [address]);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title="Network Proxy" />}
      body={
        <View style={styles.body}>
          <InputText label="Proxy Url" initValue={address} onChanged={setTyped} keyboardType="url" />
          <VerticalButtonsLayout
            primaryButton={<PrimaryButton text="Set proxy" onPressed={() => void proxy.setProxy(typed)} />}
            secondaryButton={
              <SecondaryButton text="Clean & Set to default" onPressed={() => void proxy.setProxy('')} />
            }
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'center' } });
