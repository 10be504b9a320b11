import { type ReactElement, type ReactNode, useContext, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  Alert,
  type Color,
  PageColumn,
  spacing,
  TitleLevel,
  useInsets,
  useIsLowWindow,
  usePlatformTheme,
} from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { AppBarKeyContext } from './AppBarKeyContext.ts';
import { BarTitleContext } from './BarTitleContext.ts';
import { Footer } from './Footer.tsx';
import { SafeArea } from './SafeArea.tsx';
import type { SafeAreaCustomSettings } from './SafeAreaCustomSettings.ts';
import { ScrollWatcher } from './ScrollWatcher';
import { ScrolledUnderContext } from './scrollReport.ts';
import { TabContext } from './TabContext.ts';
import { useIsOffline } from './useIsOffline';

interface SarvoScaffoldProps {
  /** A `SarvoAppBar`. */
  readonly appBar?: ReactElement | undefined;
  readonly body?: ReactNode;
  readonly floatingActionButton?: ReactNode;
  /** At the lower right, or in the middle of the bottom bar's upper edge. */
  readonly floatingActionButtonLocation?: 'endFloat' | 'centerDocked';
  readonly bottomNavigationBar?: ReactNode;
  /** Stays at the bottom, over the body. */
  readonly bottomSheet?: ReactNode;
  readonly backgroundColor?: Color | undefined;
  /** Whether the body shrinks above the keyboard. */
  readonly resizeToAvoidBottomInset?: boolean;
  /** Lets the body reach under the bottom bar. */
  readonly extendBody?: boolean;
  /** Lets the body reach under the app bar. */
  readonly extendBodyBehindAppBar?: boolean;
  /** In a wide window the body reaches from edge to edge, as pictures of a camera, maps and web pages do. */
  readonly isFullBleed?: boolean;
  readonly showNoInternetAlert?: boolean;
  readonly safeAreaSettings?: SafeAreaCustomSettings;
  readonly bottomSafeAreaSettings?: SafeAreaCustomSettings;
  /** `__inboxScreen__` also makes the app bar the `__inboxScreenAppBar__`. */
  readonly testID?: string | undefined;
}

const allSides: SafeAreaCustomSettings = { left: true, top: true, right: true, bottom: true };
const allButTop: SafeAreaCustomSettings = { ...allSides, top: false };

/**
 * The frame of every screen. In a wide window its content is a column in the middle. In a low one the body has all of
 * it, and the bars scroll away.
 */
export function SarvoScaffold({
  appBar,
  body,
  floatingActionButton,
  floatingActionButtonLocation = 'endFloat',
  bottomNavigationBar,
  bottomSheet,
  backgroundColor,
  resizeToAvoidBottomInset = true,
  extendBody = false,
  extendBodyBehindAppBar = false,
  isFullBleed = false,
  showNoInternetAlert = true,
  safeAreaSettings = allSides,
  bottomSafeAreaSettings = allButTop,
  testID,
}: SarvoScaffoldProps) {
  const { canvasColor } = usePlatformTheme();
  const { bottom } = useInsets();
  const [isScrolledUnder, setIsScrolledUnder] = useState(false);
  const [hasBarTitle, setHasBarTitle] = useState(false);
  // What a bar already keeps clear of is not kept clear of twice.
  const bodySides = {
    ...safeAreaSettings,
    top: safeAreaSettings.top && (!appBar || extendBodyBehindAppBar),
    bottom: safeAreaSettings.bottom && (!bottomNavigationBar || extendBody),
  };
  const Room = isFullBleed ? View : PageColumn;
  // Maps and web pages keep the finger to themselves: nobody could bring their bars back.
  const isLow = useIsLowWindow() && !isFullBleed;
  // A tab's page scrolls on to the bar below the tabs.
  const isTab = useContext(TabContext) !== undefined;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={resizeToAvoidBottomInset}
      // The keyboard covers the home indicator, whose room the content keeps.
      keyboardVerticalOffset={-bottom}
      testID={testID}
      style={[
        styles.page,
        isLow && styles.scrolls,
        isLow && !isTab && styles.ends,
        { backgroundColor: backgroundColor ?? canvasColor },
      ]}
    >
      {appBar && (
        <View style={[styles.appBar, extendBodyBehindAppBar && styles.overTop]}>
          <AppBarKeyContext.Provider
            value={testID?.endsWith('__') ? testID.replace(/__$/, 'AppBar__') : undefined}
          >
            <BarTitleContext value={setHasBarTitle}>
              <ScrolledUnderContext.Provider value={isScrolledUnder}>{appBar}</ScrolledUnderContext.Provider>
            </BarTitleContext>
          </AppBarKeyContext.Provider>
        </View>
      )}
      <View style={isLow ? styles.whole : styles.body}>
        {body !== undefined && (
          <SafeArea keep={bodySides} style={styles.body}>
            <ScrollWatcher
              onScroll={(offset) => setIsScrolledUnder(offset > 0)}
              isBarLeaving={isLow && appBar !== undefined}
            >
              <Room style={styles.body}>
                {showNoInternetAlert && <ConnectivityAlert />}
                <TitleLevel value={hasBarTitle ? 2 : 1}>{body}</TitleLevel>
              </Room>
            </ScrollWatcher>
          </SafeArea>
        )}
        {bottomSheet && (
          <SafeArea keep={allButTop}>
            <PageColumn>{bottomSheet}</PageColumn>
          </SafeArea>
        )}
        {floatingActionButton && floatingActionButtonLocation === 'endFloat' && (
          <PageColumn style={styles.endFloat}>{floatingActionButton}</PageColumn>
        )}
      </View>
      {floatingActionButton && floatingActionButtonLocation === 'centerDocked' && (
        <View style={styles.centerDocked}>{floatingActionButton}</View>
      )}
      {bottomNavigationBar && (
        <SafeArea keep={bottomSafeAreaSettings} style={extendBody && styles.overBottom}>
          <PageColumn>
            <Footer>{bottomNavigationBar}</Footer>
          </PageColumn>
        </SafeArea>
      )}
    </KeyboardAvoidingView>
  );
}

function ConnectivityAlert() {
  const isOffline = useIsOffline();
  const l10n = useL10n(L10nSarvoUiComponents);
  return isOffline && <Alert type="error" text={l10n.noInternetConnection} hasPadding allCornersRounded />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  appBar: { zIndex: 1 },
  overTop: { position: 'absolute', top: 0, left: 0, right: 0 },
  body: { flex: 1 },
  scrolls: { overflow: 'scroll' },
  ends: { overscrollBehaviorY: 'contain' } as ViewStyle,
  whole: { height: '100%', flexShrink: 0 },
  endFloat: {
    position: 'absolute',
    bottom: spacing.m,
    alignItems: 'flex-end',
    paddingRight: spacing.m,
    pointerEvents: 'box-none',
  },
  // Without a height of its own, its middle is the edge of the bar.
  centerDocked: { height: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  overBottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
