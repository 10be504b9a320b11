import type { ReactNode } from 'react';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { RetryContainer } from '../progress/RetryContainer.tsx';
import { GenericError } from './GenericError.tsx';
import { useErrorTracking } from './useErrorTracking.ts';

interface AdvancedRetryContainerProps {
  readonly children?: ReactNode;
  readonly isLoading?: boolean;
  /** There is content to show, which stays visible while it loads anew or fails to. */
  readonly isLoaded?: boolean;
  readonly isError: boolean;
  readonly onRetry: () => void;
  /** Heads the error. */
  readonly title?: string | undefined;
  /** Names the screen in analytics. */
  readonly screenName: string;
  readonly showProgress?: boolean;
}

/** The body of a screen that loads: progress, content, or an error with a way to try again. */
export function AdvancedRetryContainer({
  children,
  isLoading = false,
  isLoaded = false,
  isError,
  onRetry,
  title,
  screenName,
  showProgress = true,
}: AdvancedRetryContainerProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const { trackReload } = useErrorTracking(screenName);
  const retry = () => {
    trackReload();
    onRetry();
  };
  return (
    <RetryContainer
      isLoading={isLoading}
      showProgress={showProgress}
      showRetry={isError}
      keepContentVisible={isLoaded}
      retryWidget={
        <GenericError
          title={title}
          screenName={screenName}
          primaryButtonText={l10n.tryAgain}
          onPrimaryButtonPressed={retry}
        />
      }
    >
      {children}
    </RetryContainer>
  );
}
