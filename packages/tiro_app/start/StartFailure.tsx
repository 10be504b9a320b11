import { useEffect, useState } from 'react';
import { Messages } from 'sarvo_l10n';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { MessageView } from '../presentation/MessageView.tsx';
import { SplashView } from '../presentation/SplashView.tsx';

interface StartFailureProps {
  readonly error: unknown;
  readonly onRetry: () => void;
}

/** The start failed before any package could say so: most often the device refuses to store anything. */
export function StartFailure({ error, onRetry }: StartFailureProps) {
  const [hasTexts, setHasTexts] = useState(false);
  useEffect(() => {
    const show = () => setHasTexts(true);
    Messages.ready().then(show, show);
  }, []);
  if (!hasTexts) return <SplashView />;
  const isFull = error instanceof Error && error.name === 'QuotaExceededError';
  return (
    <MessageView
      title={L10nTiroApp.startFailedTitle}
      text={isFull ? L10nTiroApp.startFailedFull : L10nTiroApp.startFailedText}
      action={{ label: L10nTiroApp.startFailedRetry, onPress: onRetry }}
    />
  );
}
