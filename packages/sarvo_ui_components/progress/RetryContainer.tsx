import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { argb } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { ProgressContainer } from './ProgressContainer.tsx';
import { Veiled } from './Veiled.tsx';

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
  const l10n = useL10n(L10nSarvoUiComponents);
  const failure = <View style={[styles.area, keepContentVisible && styles.veil]}>{retryWidget}</View>;
  return (
    <Veiled veil={showRetry && failure} text={l10n.somethingWentWrong} isDense={!keepContentVisible}>
      <ProgressContainer
        isLoading={isLoading && showProgress && !showRetry}
        keepContentVisible={keepContentVisible}
      >
        {children}
      </ProgressContainer>
    </Veiled>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  // Dense enough to read what stands on it.
  veil: { backgroundColor: argb(0xe6ffffff) },
});
