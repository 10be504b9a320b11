/*
 * Draws a row of equally wide tabs, each with a title, an optional badge and a line below the
 * selected one. It keeps no state: a tap reports the index through `onChanged`, and the selection
 * moves when the caller passes a new `selectedIndex`. Label styles and the colour of the line come
 * from the platform theme.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ownColors } from '../../themes/ownColors.ts';
import { usePlatformTheme } from '../../themes/PlatformTheme.tsx';
import { SimpleBadge } from '../badges/SimpleBadge.tsx';

export interface TabModel {
  /**
   * Also the React key, so titles must differ within one strip.
   */
  readonly title: string;
  /** How much there is on its page. */
  readonly count?: number;
  readonly testID?: string;
}

interface TabsProps {
  readonly tabs: readonly TabModel[];
  /**
   * Counted from 0. An index outside the list leaves every tab unselected.
   */
  readonly selectedIndex: number;
  /**
   * Called on a tap on the selected tab too.
   */
  readonly onChanged: (index: number) => void;
  readonly testID?: string;
}

/** A strip of tabs over the full width; the caller shows the page of the selected one. */
export function Tabs({ tabs, selectedIndex, onChanged, testID }: TabsProps) {
  const { tabBar } = usePlatformTheme();
  return (
    <View role="tablist" style={styles.strip} testID={testID}>
      {tabs.map(({ title, count, testID: tabKey }, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={title}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onChanged(index)}
            testID={tabKey}
            style={styles.tab}
          >
            <View style={styles.label}>
              <Text
                allowFontScaling={false}
                numberOfLines={2}
                style={[isSelected ? tabBar.labelStyle : tabBar.unselectedLabelStyle, styles.text]}
              >
                {title}
              </Text>
              {count !== undefined && (
                <View>
                  <SimpleBadge text={String(count)} />
                </View>
              )}
              {isSelected && <View style={[styles.indicator, { backgroundColor: tabBar.indicatorColor }]} />}
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The line is placed absolutely inside the label, so it spans title and badge together and moves
 * neither when it appears. The fixed height of the label keeps the lines of all tabs level,
 * whether a title takes one row or two.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignSelf: 'stretch' },
  // Little, so that the narrowest phones show whole titles.
  tab: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  label: { height: 48, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, textAlign: 'center' },
  // As wide as the label, with round ends.
  indicator: { ...ownColors, position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, borderRadius: 1 },
});
