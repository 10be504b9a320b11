import { type ReactNode, useDeferredValue, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfSight, PageBoundary, useRenewal } from 'sarvo_core';
import { useIsLowWindow } from 'sarvo_ui';
import { BarOverTabsContext, type MainNavigationBarItem, TabContext } from 'sarvo_ui_components';
import { AssistantButton } from './AssistantButton.tsx';
import { FABBottomAppBar } from './FABBottomAppBar.tsx';

export interface MainPage {
  readonly content: ReactNode;
  /** Keeps its state while other tabs are shown. The others begin anew each time. */
  readonly isKept: boolean;
}

interface MainViewProps {
  readonly pages: readonly MainPage[];
  readonly items: readonly MainNavigationBarItem[];
  readonly selectedTab: number;
  /** The keyboard leaves no room for it. */
  readonly hasBar: boolean;
  readonly hasShadow: boolean;
  readonly onTabSelected: (index: number) => void;
  readonly onAssistant: () => void;
}

/** The page of the selected tab, and the navigation bar over its lower end. In a low window the bar follows the page. */
export function MainView({
  pages,
  items,
  selectedTab,
  hasBar,
  hasShadow,
  onTabSelected,
  onAssistant,
}: MainViewProps) {
  // The bar answers the tap before the page is drawn.
  const shownTab = useDeferredValue(selectedTab);
  useRenewal(shownTab);
  // The only bar here, and the way to everything else.
  const isLow = useIsLowWindow(300);
  return (
    <View style={[styles.screen, isLow && styles.scrolls]} testID="__mainScreen__">
      <View style={styles.pages}>
        <BarOverTabsContext value={!isLow}>
          {pages.map((page, index) => (
            <TabPage
              key={items[index]?.key}
              page={page}
              isSelected={index === shownTab}
              isLeft={shownTab !== selectedTab}
            />
          ))}
        </BarOverTabsContext>
      </View>
      {hasBar && (
        <View style={isLow ? styles.barBelow : styles.bar}>
          <FABBottomAppBar
            items={items}
            selectedIndex={selectedTab}
            onTabSelected={onTabSelected}
            hasShadow={hasShadow}
          />
          <AssistantButton onPress={onAssistant} />
        </View>
      )}
    </View>
  );
}

interface TabPageProps {
  readonly page: MainPage;
  readonly isSelected: boolean;
  /** The customer has chosen another, which is being drawn: nothing here can be tapped any more. */
  readonly isLeft: boolean;
}

/** One that can't be drawn leaves the others within reach. */
function TabPage({ page, isSelected, isLeft }: TabPageProps) {
  const [wasShown, setWasShown] = useState(isSelected);
  if (isSelected && !wasShown) setWasShown(true);
  if (!isSelected && !(page.isKept && wasShown)) return null;
  return (
    <View aria-hidden={isLeft} style={[StyleSheet.absoluteFill, !isSelected && outOfSight()]}>
      <TabContext value={isSelected}>
        <PageBoundary>{page.content}</PageBoundary>
      </TabContext>
      {isLeft && <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scrolls: { overflow: 'scroll', overscrollBehaviorY: 'contain' } as ViewStyle,
  pages: { height: '100%' },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  // Its button reaches over its edge.
  barBelow: { marginTop: 4 },
});
