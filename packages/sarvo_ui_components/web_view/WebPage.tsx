import { KubPlatform } from 'kub_platform';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { useEntry, useNavigator, useOnOpened, whenOnTop } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { isOnHost } from 'sarvo_shared_core';
import { SarvoIconButton, SarvoProgressIndicator, spacing, useColorTheme, useControlNames } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { BrowserPage } from './BrowserPage.tsx';
import { isForWholePage, staysInside } from './staysInside.ts';
import { usePageFailures } from './usePageFailures.tsx';
import type { PageState, WebPageProps } from './WebPageProps.ts';

type PageView = WebView<object>;

/**
 * The lender's own pages. Android lets every page in a web view use whatever the app may use, the camera included:
 * others open in the system's browser, which asks for each.
 */
export function WebPage(page: WebPageProps) {
  const isOwn = isOnHost(new URL(page.uri), page.ownHosts);
  return isOwn ? <OwnPage {...page} /> : <OtherPage uri={page.uri} />;
}

function OtherPage({ uri }: Pick<WebPageProps, 'uri'>) {
  const navigator = useNavigator();
  const { entry, close } = useEntry();
  useOnOpened(async () => {
    // The browser would come up before the lock screen.
    if ((await whenOnTop(navigator, entry)) && (await KubPlatform.launchUrl(uri))) close();
  });
  return <BrowserPage uri={uri} />;
}

/** With its own way back and forward. */
function OwnPage({ uri, headers, forgetsCustomer, ownHosts, showNavigationBar, onLoaded }: WebPageProps) {
  const { white } = useColorTheme();
  const view = useRef<PageView>(null);
  // Covers only the time until the first page begins to load.
  const [isLoading, setIsLoading] = useState(true);
  const [page, setPage] = useState<PageState>();
  const { failure, isIncognito, onFailure } = usePageFailures(view, 'web_view_screen', true);
  if (failure) return failure;
  return (
    <>
      <View style={styles.page}>
        <WebView<object>
          ref={view}
          source={{ uri, headers }}
          incognito={isIncognito && forgetsCustomer}
          // Its own way to other apps asks first whether they are there, and phones don't tell.
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={(request) =>
            staysInside(request.url, isForWholePage(request) ? ownHosts : undefined)
          }
          mediaPlaybackRequiresUserAction={false}
          allowsInlineMediaPlayback
          mediaCapturePermissionGrantType="grantIfSameHostElseDeny"
          // Android would open links for a new window where nobody sees it.
          setSupportMultipleWindows={false}
          nestedScrollEnabled
          {...onFailure}
          onLoadStart={() => setIsLoading(false)}
          onLoadEnd={({ nativeEvent: { url, title, canGoBack, canGoForward } }) => {
            const loaded = { url, title, canGoBack, canGoForward };
            setIsLoading(false);
            setPage(loaded);
            onLoaded(loaded);
          }}
        />
        {isLoading && (
          <View style={[styles.veil, { backgroundColor: white }]}>
            <SarvoProgressIndicator />
          </View>
        )}
      </View>
      {showNavigationBar && <NavigationBar view={view} page={page} isLoading={isLoading} />}
    </>
  );
}

interface NavigationBarProps {
  readonly view: { readonly current: PageView | null };
  readonly page: PageState | undefined;
  readonly isLoading: boolean;
}

function NavigationBar({ view, page, isLoading }: NavigationBarProps) {
  const { white } = useColorTheme();
  const names = useControlNames();
  const l10n = useL10n(L10nSarvoUiComponents);
  const when = (isPossible: boolean | undefined, act: () => void) =>
    isPossible && !isLoading ? act : undefined;
  return (
    <View style={[styles.bar, { backgroundColor: white }]}>
      <SarvoIconButton
        icon="arrow_back_outline"
        label={names.previous}
        onPressed={when(page?.canGoBack, () => view.current?.goBack())}
      />
      <SarvoIconButton
        icon="arrow_forward_outline"
        label={names.next}
        onPressed={when(page?.canGoForward, () => view.current?.goForward())}
      />
      <SarvoIconButton
        icon="refresh_outline"
        label={l10n.reload}
        onPressed={when(true, () => view.current?.reload())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  bar: { flexDirection: 'row', justifyContent: 'space-evenly', padding: spacing.m },
});
