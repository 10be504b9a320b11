/*
 * Turns the screen's arguments into a request and shows its page below an app bar. `pageRequest`
 * decides whether anything loads, `isInternal` whether the bar shows the address as well. After
 * each load, `onLoaded` brings title and address back into state, which the bar and its menu read.
 * The request itself is still made from the arguments, so following links does not change what
 * `WebPage` is given.
 */
import { KubPlatform } from 'kub_platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependency, useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { WebPages } from 'sarvo_shared_core';
import { SarvoText, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar } from '../appbars/SarvoAppBar.tsx';
import { copyText } from '../buttons/copyText.ts';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { SarvoScaffold } from '../scaffold/SarvoScaffold.tsx';
import { isInternal, pageRequest } from './pageRequest.ts';
import { shareText } from './shareText.ts';
import { WebPage } from './WebPage';
import type { PageState } from './WebPageProps.ts';
import type { WebViewArguments } from './WebViewArguments.ts';

interface WebViewScreenProps {
  readonly arguments: WebViewArguments;
  /** Stands there whatever the page calls itself. */
  readonly title?: string;
  /** Run by the close button in place of leaving the screen. */
  readonly onClose?: () => void;
}

/** A web page inside the app. Those of others are shown with their address. */
export function WebViewScreen({ arguments: input, title: ownTitle, onClose }: WebViewScreenProps) {
  const { backgroundGreyDark } = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  const pages = useDependency(WebPages);
  const { entry, close } = useEntry();
  const [url, setUrl] = useState(input.url);
  const [pageTitle, setPageTitle] = useState(input.title ?? '');
  // `||` and not `??`, so that empty titles fall through: with no title of the screen's own and a
  // page that reports `''`, the general one appears.
  const title = ownTitle || pageTitle || l10n.webViewTitle;
  // Undefined for anything but a valid http or https address; the body then stays empty.
  const request = pageRequest(input, pages);

  const onLoaded = (page: PageState) => {
    setPageTitle(page.title);
    if (page.url !== '' && !page.url.startsWith('about:')) setUrl(page.url);
  };
  // Goes by the address that the screen was opened with, so the look stays the same while the
  // customer moves on.
  const look = isInternal(input.url, pages)
    ? { title }
    : { customTitle: <TitleWithAddress title={title} url={url} />, backgroundColor: backgroundGreyDark };
  // Without an `onClose`, the close button leaves only if `entry.mayLeave()` agrees.
  return (
    <SarvoScaffold
      isFullBleed
      testID="__WebViewScreen__"
      showNoInternetAlert={false}
      appBar={
        <SarvoAppBar
          {...look}
          leading="close"
          onClose={onClose ?? (() => entry.mayLeave() && close())}
          moreActionsMenuItems={input.showMenu ? menuOf(url, l10n) : []}
        />
      }
      body={
        request && (
          <WebPage
            {...request}
            ownHosts={pages.ownHosts}
            showNavigationBar={input.showNavigationBar ?? true}
            onLoaded={onLoaded}
          />
        )
      }
    />
  );
}

/**
 * Acts on the address loaded last, not on the one the screen began with.
 */
function menuOf(url: string, l10n: typeof L10nSarvoUiComponents) {
  return [
    { title: l10n.webViewMenuOpenInBrowser, onTap: () => void KubPlatform.launchUrl(url) },
    { title: l10n.webViewMenuCopyLink, onTap: () => void copyText(url) },
    { title: l10n.webViewMenuShare, onTap: () => void shareText(url) },
  ];
}

/**
 * Takes the place of the bar's plain title, and therefore brings its own heading role.
 */
function TitleWithAddress({ title, url }: { readonly title: string; readonly url: string }) {
  return (
    <View style={styles.title}>
      <SarvoText.subtitle2 role="heading" aria-level={1} overflow="ellipsis">
        {title}
      </SarvoText.subtitle2>
      <SarvoText.caption2 overflow="ellipsis">{url}</SarvoText.caption2>
    </View>
  );
}

const styles = StyleSheet.create({ title: { justifyContent: 'center' } });
