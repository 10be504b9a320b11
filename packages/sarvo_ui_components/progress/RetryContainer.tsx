import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayContainer } from './OverlayContainer.tsx';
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
  if (showRetry) {
    return (
      <View style={styles.area}>
        {keepContentVisible && children}
        <View style={StyleSheet.absoluteFill}>
          <OverlayContainer>{retryWidget}</OverlayContainer>
        </View>
      </View>
    );
  }
  if (!showProgress) return children;
  return (
    <ProgressContainer isLoading={isLoading} keepContentVisible={keepContentVisible}>
      {children}
    </ProgressContainer>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
