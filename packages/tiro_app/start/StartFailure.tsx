import { useEffect, useState } from 'react';
import { isMissingCode } from 'sarvo_core/missingCode';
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
  return (
    <MessageView
      title={L10nTiroApp.startFailedTitle}
      text={explain(error)}
      action={{ label: L10nTiroApp.startFailedRetry, onPress: onRetry }}
    />
  );
}

/** A store that fails gives a reason. The class itself would bring all of storage into the first download. */
function explain(error: unknown): string {
  if (isMissingCode(error)) return L10nTiroApp.startFailedOffline;
  // A fault in the app: neither the network nor the device is to blame.
  if (!(error instanceof Error && 'reason' in error)) return '';
  return error.reason === 'full' ? L10nTiroApp.startFailedFull : L10nTiroApp.startFailedText;
}
