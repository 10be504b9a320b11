import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { argb } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { ProgressContainer } from '../progress/ProgressContainer.tsx';
import { Veiled } from '../progress/Veiled.tsx';
import { GenericError } from './GenericError.tsx';
import { useErrorTracking } from './useErrorTracking.ts';

interface AdvancedRetryContainerProps {
  readonly children?: ReactNode;
  readonly isLoading?: boolean;
  /** There is content to show, which stays visible while it loads anew or fails to. */
  readonly isLoaded?: boolean;
  readonly isError: boolean;
  readonly onRetry: () => void;
  /** Adds a way home to the error. */
  readonly onHome?: (() => void) | undefined;
  /** Heads the error. */
  readonly title?: string | undefined;
  /** Names the screen in analytics. */
  readonly screenName: string;
  /** Names it for who tries again, where analytics know that by another name. */
  readonly reloadName?: string | undefined;
}

/** The body of a screen that loads: progress, content, or an error with a way to try again. */
export function AdvancedRetryContainer({
  children,
  isLoading = false,
  isLoaded = false,
  isError,
  onRetry,
  onHome,
  title,
  screenName,
  reloadName = screenName,
}: AdvancedRetryContainerProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const { trackReload } = useErrorTracking(reloadName);
  const retry = () => {
    trackReload();
    onRetry();
  };
  const failure = (
    <View style={[styles.area, isLoaded && styles.veil]}>
      <GenericError
        title={title}
        screenName={screenName}
        primaryButtonText={l10n.tryAgain}
        onPrimaryButtonPressed={retry}
        secondaryButtonText={onHome && l10n.goToHome}
        onSecondaryButtonPressed={onHome}
      />
    </View>
  );
  return (
    <Veiled veil={isError && failure} text={l10n.somethingWentWrong} isDense={!isLoaded}>
      <ProgressContainer isLoading={isLoading && !isError} keepContentVisible={isLoaded}>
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
