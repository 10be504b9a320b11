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

/** The frame is always the same, so that what the customer typed outlives the veil. */
export function ProgressContainer({ isLoading, keepContentVisible, children }: ProgressContainerProps) {
  return (
    <View style={styles.area}>
      {(!isLoading || keepContentVisible) && children}
      {isLoading &&
        (keepContentVisible ? (
          <View style={StyleSheet.absoluteFill}>
            <OverlayContainer>
              <View style={styles.centred} testID="__progressIndicator__">
                <Loading isFullScreen />
              </View>
            </OverlayContainer>
          </View>
        ) : (
          <View style={styles.centred}>
            <SarvoProgressIndicator />
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
