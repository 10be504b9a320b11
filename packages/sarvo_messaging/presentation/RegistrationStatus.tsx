/*
 * Shows whether this device's push token is registered, and lets a developer repeat or remove the
 * registration. The state is loaded through `useLoaded`, and both buttons go through `run`, which
 * changes the registration first and then has the state read again.
 */
import { ok } from 'neverthrow';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependency } from 'sarvo_core';
import { SarvoText, SecondaryButton, spacing, useColorTheme } from 'sarvo_ui';
import { CopyButton, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import { PushRegistrationToken } from '../services.ts';

/** Whether the back-end knows by which token it reaches the customer here. */
export function RegistrationStatus() {
  const registration = useDependency(PushRegistrationToken);
  const { success, error } = useColorTheme();
  const [isBusy, setIsBusy] = useState(false);
  // A failed read becomes an `ok` holding undefined, not an error. The page then shows "not paired
  // yet", an empty token and a counter of 0.
  const { value, refresh } = useLoaded(async () => ok(await registration.getState().catch(() => undefined)));
  // Wraps a change as a press handler. Both buttons show the one busy flag, and the refresh has to
  // come after the awaited change, or the page could show the state from before it.
  const run = (change: () => Promise<void>) => async () => {
    setIsBusy(true);
    await change();
    setIsBusy(false);
    refresh();
  };
  // Undefined, as before the first load, counts as not paired.
  const isPaired = value?.isRegistered === true;
  return (
    <StickyFooterShadow
      content={
        <View style={styles.page}>
          <SarvoText.subtitle1 color={isPaired ? success : error}>
            {`User and fcm token are ${isPaired ? 'paired' : 'not paired yet'}`}
          </SarvoText.subtitle1>
          <Copied label="Fcm token:" text={value?.token ?? ''} />
          {value?.encoded && <Copied label="Fcm token (encoded):" text={value.deviceMessagingToken ?? ''} />}
          <SecondaryButton text="Resend" isLoading={isBusy} onPressed={run(() => registration.repeat())} />
          <SecondaryButton
            text="Broke notification"
            isLoading={isBusy}
            onPressed={run(() => registration.remove())}
          />
          <SarvoText.caption2>{`retry counter: ${value?.attempts ?? 0}`}</SarvoText.caption2>
        </View>
      }
    />
  );
}

const Copied = ({ label, text }: { readonly label: string; readonly text: string }) => (
  <View style={styles.row}>
    <View style={styles.text}>
      <SarvoText.subtitle1>{label}</SarvoText.subtitle1>
      <SarvoText.body2>{text}</SarvoText.body2>
    </View>
    <CopyButton label={label} text={text} />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: spacing.m, padding: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  text: { flex: 1 },
});
