import { type ComponentProps, type ReactNode, useCallback, useState } from 'react';
import { AdvancedRetryContainer } from '../errors/AdvancedRetryContainer.tsx';
import { PullContext } from '../refresh/useRefresh.ts';
import type { LoadedContent } from './useLoaded.ts';

interface LoadedViewProps<T>
  extends Pick<ComponentProps<typeof AdvancedRetryContainer>, 'onHome' | 'reloadName'> {
  readonly content: LoadedContent<T>;
  /** Names the screen in analytics. */
  readonly screenName: string;
  readonly errorTitle?: string;
  readonly children: (value: T) => ReactNode;
}

/**
 * Content that loads, or a way to try again. A veil tells that it loads anew, unless it can be pulled down for that;
 * whoever taps "try again" sees it there too.
 */
export function LoadedView<T>({ content, errorTitle, children, ...container }: LoadedViewProps<T>) {
  const { value, isLoading, isError, reload } = content;
  const [canBePulled, setCanBePulled] = useState(false);
  const [triesAgain, setTriesAgain] = useState(false);
  if (triesAgain && !isLoading) setTriesAgain(false);
  const hearOfPull = useCallback(() => setCanBePulled(true), []);
  return (
    <AdvancedRetryContainer
      isLoading={isLoading && (triesAgain || !canBePulled || value === undefined)}
      isLoaded={value !== undefined}
      isError={isError}
      onRetry={() => {
        setTriesAgain(true);
        reload();
      }}
      title={errorTitle}
      {...container}
    >
      <PullContext value={hearOfPull}>{value !== undefined && children(value)}</PullContext>
    </AdvancedRetryContainer>
  );
}
