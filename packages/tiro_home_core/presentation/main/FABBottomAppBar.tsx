/*
 * Draws the navigation bar in layers: a soft fade over plain ground, a shadow that comes and goes,
 * a white shape with a notch, and the row of tabs on top. The layers behind fill the same box and
 * let touches through. The bar keeps no selection itself: it marks the tab that it is told and
 * reports the index of the tapped one, so a tap shows only once the caller passes the new index.
 */
import { Fragment } from 'react';
import { Animated, Easing, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import {
  PageColumn,
  SarvoIcon,
  SarvoText,
  useColorTheme,
  useFollowing,
  useInsets,
  withOpacity,
} from 'sarvo_ui';
import { Footer, type MainNavigationBarItem, QRBackground } from 'sarvo_ui_components';

interface FABBottomAppBarProps {
  readonly items: readonly MainNavigationBarItem[];
  readonly selectedIndex: number;
  readonly onTabSelected: (index: number) => void;
  readonly hasShadow: boolean;
}

const easing = Easing.inOut(Easing.ease);
const barHeight = 60;
/** Content ends softly where it runs into the gap around the button. */
const fadeHeight = 20;
/** Between the tabs, under the floating button. */
const gap = 72;

/** The main screen's tabs, on a bar that leaves room for the floating button in its middle. */
export function FABBottomAppBar({ items, selectedIndex, onTabSelected, hasShadow }: FABBottomAppBarProps) {
  const { white, grey3, backgroundGrey } = useColorTheme();
  const { width } = useWindowDimensions();
  // The shape reaches down through the inset at the bottom, while the tabs keep to the upper 60.
  // With an inset of 34 the whole is 94 high.
  const height = barHeight + useInsets().bottom;
  // Moves between 0 and 1 within 300 ms, so that the shadow fades in and out instead of jumping.
  const shadow = useFollowing(hasShadow ? 1 : 0, { duration: 300, easing });
  // The gap stands before the item at half the count: with four tabs before index 2, which leaves
  // two on each side of the button.
  return (
    <View role="tablist" testID="__mainNavigationBar__" style={{ height }}>
      <View style={styles.back}>
        <QRBackground height={fadeHeight} />
        <View style={[styles.ground, { backgroundColor: backgroundGrey }]} />
      </View>
      <Animated.View
        style={[styles.back, { opacity: shadow, boxShadow: `0 -2px 12px ${withOpacity(grey3, 0.25)}` }]}
      />
      <Svg width={width} height={height} style={[styles.back]} aria-hidden>
        <Path d={notchedBar(width, height)} fill={white} />
      </Svg>
      <Footer>
        <PageColumn style={styles.tabs}>
          {items.map((item, index) => (
            <Fragment key={item.key}>
              {index === Math.floor(items.length / 2) && <View style={{ width: gap }} />}
              <TabItem
                item={item}
                isSelected={index === selectedIndex}
                onPress={() => onTabSelected(index)}
              />
            </Fragment>
          ))}
        </PageColumn>
      </Footer>
    </View>
  );
}

interface TabItemProps {
  readonly item: MainNavigationBarItem;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

function TabItem({ item, isSelected, onPress }: TabItemProps) {
  const { grey1, primary, highlight } = useColorTheme();
  const color = isSelected ? primary : grey1;
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      testID={item.key}
      style={({ pressed }) => [styles.tab, pressed && { backgroundColor: highlight }]}
    >
      <SarvoIcon name={isSelected ? item.activeIcon : item.icon} color={color} />
      <SarvoText.caption4 color={color} textAlign="center" style={styles.label}>
        {item.label}
      </SarvoText.caption4>
    </Pressable>
  );
}

/** A circle of radius 32 around the button, whose middle lies 24 below the bar's edge, with softened corners. */
function notchedBar(width: number, height: number): string {
  // Measured from the middle, the notch stays centred at any width. At a width of 360 the middle
  // is 180, and x(-48) gives 132.00.
  const middle = width / 2;
  const x = (offset: number) => (middle + offset).toFixed(2);
  // Runs along the top edge to 48 before the middle, bends down to the circle, follows it under
  // the button and mirrors the bend on the way up. The ends of the arc lie on the circle, as 31.97
  // squared plus 1.3 squared is about 32 squared. They are 1.3 below its middle, so the arc is
  // just short of a half circle and needs the small-arc flag. It reaches down to 24 + 32 = 56,
  // within the bar's 60.
  return [
    `M0 0H${x(-48)}Q${x(-33)} 0 ${x(-31.97)} 25.3`,
    `A32 32 0 0 0 ${x(31.97)} 25.3Q${x(33)} 0 ${x(48)} 0`,
    `H${width}V${height}H0Z`,
  ].join('');
}

const styles = StyleSheet.create({
  back: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0, pointerEvents: 'none' },
  ground: { flex: 1 },
  tabs: { flexDirection: 'row', height: barHeight },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, borderRadius: barHeight / 2 },
  // Or the longest of them would not fit on the narrowest phones.
  label: { letterSpacing: 0 },
});
