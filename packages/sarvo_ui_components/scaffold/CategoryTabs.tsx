import { useCallback, useEffect, useRef } from 'react';
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native';
import { SimpleBadge, usePlatformTheme } from 'sarvo_ui';

interface CategoryTab {
  readonly id: string;
  readonly title: string;
  /** How much in it is new. */
  readonly count?: number;
  readonly testID?: string;
}

interface CategoryTabsProps {
  readonly tabs: readonly CategoryTab[];
  readonly selectedId: string;
  readonly onSelected: (tab: CategoryTab, index: number) => void;
  readonly testID?: string;
}

export const categoryTabsHeight = 48;
/** Shows that there are others before. */
const sideRoom = 80;

/** As many categories as the back-end has, each as wide as its name. */
export function CategoryTabs({ tabs, selectedId, onSelected, testID }: CategoryTabsProps) {
  const { tabBar } = usePlatformTheme();
  const strip = useRef<ScrollViewInstance>(null);
  const places = useRef(new Map<string, number>());
  /** The screen may open on a category further to the right, and a finger may hit one that only peeps in. */
  const reveal = useCallback((id: string, animated: boolean) => {
    const x = places.current.get(id);
    if (x !== undefined) strip.current?.scrollTo({ x: x - sideRoom, animated });
  }, []);
  useEffect(() => reveal(selectedId, true), [reveal, selectedId]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      testID={testID}
    >
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab, index) => {
          const isSelected = tab.id === selectedId;
          return (
            <Pressable
              key={tab.id}
              role="tab"
              aria-selected={isSelected}
              onPress={() => isSelected || onSelected(tab, index)}
              onLayout={({ nativeEvent: { layout } }) => {
                places.current.set(tab.id, layout.x);
                if (isSelected) reveal(tab.id, false);
              }}
              style={styles.tab}
              testID={tab.testID ?? `__category_${tab.id}__`}
            >
              <View style={styles.label}>
                <Text
                  allowFontScaling={false}
                  style={isSelected ? tabBar.labelStyle : tabBar.unselectedLabelStyle}
                >
                  {tab.title}
                </Text>
                {tab.count ? (
                  <View>
                    <SimpleBadge text={tab.count < 100 ? String(tab.count) : '99+'} />
                  </View>
                ) : null}
                {isSelected && <View style={[styles.line, { borderBottomColor: tabBar.indicatorColor }]} />}
              </View>
            </Pressable>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { height: categoryTabsHeight, flexGrow: 0 },
  tabs: { flexDirection: 'row', paddingHorizontal: 4 },
  // A short name is no small thing to hit.
  tab: { paddingHorizontal: 12 },
  label: {
    height: categoryTabsHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingBottom: 2,
  },
  // None at all under the others: where customers choose the colours, a transparent one has one too.
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, borderBottomWidth: 2 },
});
