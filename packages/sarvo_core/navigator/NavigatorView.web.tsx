import { type CSSProperties, useEffect } from 'react';
import { useLatest } from 'sarvo_bloc';
import { EntryPage } from './EntryPage.tsx';
import { followPlatformBack } from './platformBack';
import type { SarvoNavigator } from './SarvoNavigator.ts';

/** Draws the navigator's stack. Browsers have none of their own that would need to be told. */
export function NavigatorView({ navigator }: { readonly navigator: SarvoNavigator }) {
  const entries = useLatest(navigator.stack.changes, () => navigator.stack.entries);
  useEffect(() => followPlatformBack(navigator), [navigator]);
  const seenFrom = entries.findLastIndex(({ isPage }) => isPage);
  return (
    <div style={container}>
      <style>{keyframes}</style>
      {entries.map((entry, index) => (
        <EntryPage
          key={entry.id}
          navigator={navigator}
          entry={entry}
          isCovered={index < entries.length - 1}
          isHidden={index < seenFrom}
        />
      ))}
    </div>
  );
}

/** What only hides the rest is still scrolled by browsers, to show what slides in from the side: all pages would shift. */
const container: CSSProperties = { position: 'relative', flex: 1, overflow: 'clip' };

const keyframes = `
@keyframes page-standard { from { opacity: 0; transform: translateY(16px) } }
@keyframes page-fade { from { opacity: 0 } }
@keyframes page-fade-scale { 0%, 30% { opacity: 0; transform: scale(0.92) } }
@media (prefers-reduced-motion: reduce) { * { animation-duration: 1ms !important } }
`;
