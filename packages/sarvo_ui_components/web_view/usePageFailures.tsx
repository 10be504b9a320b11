import { type ReactElement, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useColorTheme } from 'sarvo_ui';
import { GenericError } from '../errors/GenericError.tsx';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

interface PageFailures {
  /** Stands in place of the web view, where there is one. */
  readonly failure: ReactElement | undefined;
  /** For a page that is to forget its customer: `incognito` of its web view. */
  readonly isIncognito: boolean;
  /** To be given to the web view. */
  readonly onFailure: {
    renderError(): ReactElement;
    onContentProcessDidTerminate(): void;
    onRenderProcessGone(): void;
  };
}

/** For a page that the phone ends each time it loads. */
const mostReloads = 5;

/**
 * Says that a phone's web view can't show its page, and tries again. Phones may also end the page's process while the
 * app is away. The view then stays white, and Android's can load nothing any more: a new one takes its place.
 */
export function usePageFailures(
  view: { readonly current: { reload(): void } | null },
  /** Names the screen in analytics. */
  screenName: string,
  /** The view has the page's address, and not just its content. */
  canReload = false,
): PageFailures {
  const [hasEnded, setHasEnded] = useState(false);
  const reloads = useRef(0);
  const [isFirst, setIsFirst] = useState(true);
  const onEnded = () => {
    setHasEnded(true);
    setIsFirst(false);
  };
  return {
    // On Android, such a view begins by deleting all cookies. One that takes another's place has the same customer, who
    // only left to read a code, and would have to sign in again. On iPhones, its cookies are its own and go with it.
    isIncognito: Platform.OS === 'ios' || isFirst,
    failure: hasEnded ? (
      <View style={styles.page}>
        <PageError screenName={screenName} onRetry={() => setHasEnded(false)} />
      </View>
    ) : undefined,
    onFailure: {
      renderError: () => <PageError screenName={screenName} onRetry={() => view.current?.reload()} />,
      // Only so does an iPhone's view keep its cookies: who left to read a code is still signed in at the bank.
      onContentProcessDidTerminate() {
        if (canReload && reloads.current++ < mostReloads) view.current?.reload();
        else onEnded();
      },
      onRenderProcessGone: onEnded,
    },
  };
}

interface PageErrorProps {
  readonly screenName: string;
  readonly onRetry: () => void;
}

/** The web view's own words would be those of the phone's system. */
function PageError({ screenName, onRetry }: PageErrorProps) {
  const { white } = useColorTheme();
  const { tryAgain } = useL10n(L10nSarvoUiComponents);
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: white }]}>
      <GenericError screenName={screenName} primaryButtonText={tryAgain} onPrimaryButtonPressed={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
