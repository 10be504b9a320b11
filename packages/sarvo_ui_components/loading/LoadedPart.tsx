/*
 * Shows one separately loaded part of a page in one of three states: its value, a failure with a
 * retry button, or a placeholder. The state comes from outside as LoadedContent; a tap on retry is
 * tracked and then goes back to the reload of that content, whose next state draws the part anew.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LiveRegion, SarvoProgressIndicator, SarvoText, spacing, TertiaryButton } from 'sarvo_ui';
import { useErrorTracking } from '../errors/useErrorTracking.ts';
import { useFailureWords } from '../errors/useFailureWords.ts';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import type { LoadedContent } from './useLoaded.ts';

interface LoadedPartProps<T> {
  readonly content: LoadedContent<T>;
  /** Names the screen in analytics. */
  readonly screenName: string;
  /** Its shape while it loads. */
  readonly placeholder?: ReactNode;
  readonly children: (value: T) => ReactNode;
}

/** A part of a page that loads by itself. Where it can't be had, it says so in its own place, and the rest stays. */
export function LoadedPart<T>({ content, screenName, placeholder, children }: LoadedPartProps<T>) {
  const { value, isError, reload } = content;
  // False unless the last load failed, and then drawn as nothing.
  const failure = isError && <MissingPart onRetry={reload} screenName={screenName} />;
  // Only undefined counts as not loaded: 0, '' and null reach children. After a failed reload the
  // old value stays, with the failure above it.
  if (value !== undefined) {
    return (
      <>
        {failure}
        {children(value)}
      </>
    );
  }
  // Comes before the placeholder, or a first load that failed would look as if it were still going
  // on.
  if (failure) return failure;
  return (
    placeholder ?? (
      <View style={styles.part}>
        <SarvoProgressIndicator />
      </View>
    )
  );
}

function MissingPart({ onRetry, screenName }: { readonly onRetry: () => void; readonly screenName: string }) {
  const { tryAgain } = useL10n(L10nSarvoUiComponents);
  const { title } = useFailureWords();
  const { trackView, trackReload } = useErrorTracking(screenName);
  useOnOpened(trackView);
  // Tracked first, since onRetry may take this message off the screen.
  const retry = () => {
    trackReload();
    onRetry();
  };
  return (
    <LiveRegion isNews text={title} role="alert" style={styles.part}>
      <SarvoText.body2 textAlign="center">{title}</SarvoText.body2>
      <TertiaryButton text={tryAgain} onPressed={retry} />
    </LiveRegion>
  );
}

const styles = StyleSheet.create({ part: { alignItems: 'center', gap: spacing.xs, padding: spacing.l } });
