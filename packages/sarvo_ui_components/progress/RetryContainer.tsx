import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { argb } from 'sarvo_ui';
import { ProgressContainer } from './ProgressContainer.tsx';

interface RetryContainerProps {
  readonly children: ReactNode;
  /** Covers the content after a failure. */
  readonly retryWidget: ReactNode;
  readonly showRetry: boolean;
  /** Without it loading shows nowhere. */
  readonly showProgress: boolean;
  readonly isLoading: boolean;
  /** Leaves the content to be seen under the failure or the loading veil. */
  readonly keepContentVisible: boolean;
}

/** Content that may have to be waited for, or fail to load. */
export function RetryContainer(props: RetryContainerProps) {
  const { children, retryWidget, showRetry, showProgress, isLoading, keepContentVisible } = props;
  return (
    <View style={styles.area}>
      {(!showRetry || keepContentVisible) && (
        <ProgressContainer
          isLoading={isLoading && showProgress && !showRetry}
          keepContentVisible={keepContentVisible}
        >
          {children}
        </ProgressContainer>
      )}
      {showRetry && (
        <View style={[StyleSheet.absoluteFill, keepContentVisible && styles.veil]}>{retryWidget}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  // Dense enough to read what stands on it.
  veil: { backgroundColor: argb(0xe6ffffff) },
});
