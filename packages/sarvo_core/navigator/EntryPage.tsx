/*
 * Wraps one entry of the stack in what its content needs: a core context and an entry context that
 * carry the entry's own navigator, then the frame, then the error boundary. The contexts lie
 * outside the frame, so the frame can read them as well as the content.
 */
import { memo, useContext, useMemo } from 'react';
import { PageBoundary } from '../errors/PageBoundary.tsx';
import { CoreContext } from '../SarvoCoreApp.tsx';
import { EntryFrame } from './EntryFrame';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import { navigatorOf } from './navigatorOf.ts';
import type { SarvoNavigator } from './SarvoNavigator.ts';
import { EntryContext } from './useEntry.ts';

interface EntryPageProps {
  readonly navigator: SarvoNavigator;
  readonly entry: NavigatorEntry;
  readonly isCovered: boolean;
  /** A page stands above it, not only a dialog. Phones see to that themselves. */
  readonly isHidden?: boolean;
}

export const EntryPage = memo(function EntryPage({
  navigator,
  entry,
  isCovered,
  isHidden = false,
}: EntryPageProps) {
  // Kept stable between renders, since a new object would make every reader of the context render
  // again.
  const context = useMemo(() => ({ navigator: navigatorOf(entry, navigator), entry }), [navigator, entry]);
  const core = useContext(CoreContext);
  // Copies the core with only the navigator exchanged; without a core the value stays null.
  const ownCore = useMemo(() => core && { ...core, navigator: context.navigator }, [core, context]);
  return (
    <CoreContext.Provider value={ownCore}>
      <EntryContext.Provider value={context}>
        <EntryFrame entry={entry} isCovered={isCovered} isHidden={isHidden}>
          <PageBoundary>
            <Content entry={entry} />
          </PageBoundary>
        </EntryFrame>
      </EntryContext.Provider>
    </CoreContext.Provider>
  );
});

/** Drawn once: an entry's content is fixed, and screens follow their own state. */
function Content({ entry }: Pick<EntryPageProps, 'entry'>) {
  // Returning the same element lets React skip the screen when only `isCovered` or `isHidden`
  // changes.
  return useMemo(() => entry.content.draw(), [entry]);
}
