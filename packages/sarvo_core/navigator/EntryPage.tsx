import { useMemo } from 'react';
import { ErrorBoundary } from '../errors/ErrorBoundary.tsx';
import { PageFailure } from '../errors/PageFailure.tsx';
import { EntryFrame } from './EntryFrame';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import type { SarvoNavigator } from './SarvoNavigator.ts';
import { EntryContext } from './useEntry.ts';

interface EntryPageProps {
  readonly navigator: SarvoNavigator;
  readonly entry: NavigatorEntry;
  readonly isCovered: boolean;
}

export function EntryPage({ navigator, entry, isCovered }: EntryPageProps) {
  const context = useMemo(() => ({ navigator, entry }), [navigator, entry]);
  return (
    <EntryContext.Provider value={context}>
      <EntryFrame entry={entry} isCovered={isCovered}>
        <ErrorBoundary fallback={({ error, retry }) => <PageFailure error={error} onRetry={retry} />}>
          <Content entry={entry} />
        </ErrorBoundary>
      </EntryFrame>
    </EntryContext.Provider>
  );
}

/** Drawn once: an entry's content is fixed, and screens follow their own state. */
function Content({ entry }: Pick<EntryPageProps, 'entry'>) {
  return useMemo(() => entry.content.draw(), [entry]);
}
