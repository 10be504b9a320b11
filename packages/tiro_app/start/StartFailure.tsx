import { useEffect, useState } from 'react';
import { Messages } from 'sarvo_l10n';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { MessageView } from '../presentation/MessageView.tsx';
import { SplashView } from '../presentation/SplashView.tsx';

interface StartFailureProps {
  readonly error: unknown;
  readonly onRetry: () => void;
}

/** The start failed before any package could say so: no network for the first load, or no place to store anything. */
export function StartFailure({ error, onRetry }: StartFailureProps) {
  const [texts, setTexts] = useState<'loading' | 'loaded' | 'missing'>('loading');
  useEffect(() => {
    // Reading a text fails where there are none.
    Messages.ready()
      .then(() => L10nTiroApp.startFailedTitle)
      .then(
        () => setTexts('loaded'),
        () => setTexts('missing'),
      );
  }, []);
  if (texts === 'loading') return <SplashView />;
  // A sign that everybody knows, where even the texts can't be had.
  if (texts === 'missing')
    return <MessageView title="↻" text="" action={{ label: 'OK', onPress: onRetry }} />;
  // By its name: the class itself would bring all of storage into the first download.
  const isFull = error instanceof Error && 'reason' in error && error.reason === 'full';
  return (
    <MessageView
      title={L10nTiroApp.startFailedTitle}
      text={isFull ? L10nTiroApp.startFailedFull : L10nTiroApp.startFailedText}
      action={{ label: L10nTiroApp.startFailedRetry, onPress: onRetry }}
    />
  );
}
