/*
 * Shows the current theme mode and offers a button for each of the three modes. A press goes to
 * the cubit, and the text follows from the cubit's state, so the screen keeps no mode of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { PrimaryButton, SarvoText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { ThemeModeCubitToken } from '../../application/ThemeModeCubit.ts';

export function ThemeModeScreen() {
  // Taken from the registered dependencies rather than made with useOwnBloc, since the mode
  // matters beyond this screen.
  const cubit = useDependency(ThemeModeCubitToken);
  const mode = useBloc(cubit);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title="Change Theme Mode" />}
      body={
        <View style={styles.body}>
          <SarvoText.body1 aria-live="polite">Current ThemeMode: ThemeMode.{mode}</SarvoText.body1>
          {(['light', 'dark', 'system'] as const).map((other) => (
            <PrimaryButton
              key={other}
              text={`Switch to ${other} mode`}
              onPressed={() => cubit.changeMode(other)}
            />
          ))}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.m, padding: spacing.m },
});
