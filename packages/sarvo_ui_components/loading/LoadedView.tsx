import type { ReactNode } from 'react';
import { AdvancedRetryContainer } from '../errors/AdvancedRetryContainer.tsx';
import type { LoadedContent } from './useLoaded.ts';

interface LoadedViewProps<T> {
  readonly content: LoadedContent<T>;
  /** Names the screen in analytics. */
  readonly screenName: string;
  readonly errorTitle?: string;
  readonly children: (value: T) => ReactNode;
}

/** Content that loads, or a way to try again. */
export function LoadedView<T>({ content, screenName, errorTitle, children }: LoadedViewProps<T>) {
  const { value, isLoading, isError, reload } = content;
  return (
    <AdvancedRetryContainer
      isLoading={isLoading}
      isLoaded={value !== undefined}
      isError={isError}
      onRetry={reload}
      title={errorTitle}
      screenName={screenName}
    >
      {value !== undefined && children(value)}
    </AdvancedRetryContainer>
  );
}
