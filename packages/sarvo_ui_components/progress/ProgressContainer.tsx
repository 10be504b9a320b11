import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading, SarvoProgressIndicator } from 'sarvo_ui';
import { OverlayContainer } from './OverlayContainer.tsx';

interface ProgressContainerProps {
  readonly isLoading: boolean;
  /** Veils the content while loading; otherwise a spinner stands in for it. */
  readonly keepContentVisible: boolean;
  readonly children: ReactNode;
}

export function ProgressContainer({ isLoading, keepContentVisible, children }: ProgressContainerProps) {
  if (!isLoading) return children;
  if (!keepContentVisible) {
    return (
      <View style={styles.centred}>
        <SarvoProgressIndicator />
      </View>
    );
  }
  return (
    <View style={styles.area}>
      {children}
      <View style={StyleSheet.absoluteFill}>
        <OverlayContainer>
          <View style={styles.centred}>
            <Loading isFullScreen />
          </View>
        </OverlayContainer>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
