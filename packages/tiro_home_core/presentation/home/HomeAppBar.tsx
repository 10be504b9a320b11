import type { ReactNode } from 'react';
import { Animated, StatusBar, type StatusBarProps, StyleSheet, View } from 'react-native';
import {
  AssetSvgImage,
  type Color,
  PageColumn,
  spacing,
  useColorTheme,
  useInsets,
  withOpacity,
} from 'sarvo_ui';
import { useIsInFront } from 'sarvo_ui_components';

interface HomeAppBarProps {
  /** How far home is scrolled. */
  readonly offset: Animated.Value;
  /** Little of the red is left: text and icons are red themselves. */
  readonly isCollapsed: boolean;
  readonly hasShadow: boolean;
  readonly action: ((look: { readonly color: Color }) => ReactNode) | undefined;
}

const toolbarHeight = 56;

/** Red at the top of home, and white once the content scrolls under it. */
export function HomeAppBar({ offset, isCollapsed, hasShadow, action }: HomeAppBarProps) {
  const { white, primary, grey3 } = useColorTheme();
  const insets = useInsets();
  const color = isCollapsed ? primary : white;
  const red = offset.interpolate({
    inputRange: [0, toolbarHeight],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  const shadow = isCollapsed && hasShadow && { boxShadow: `0 1px 4px ${withOpacity(grey3, 0.25)}` };
  return (
    <View style={[{ backgroundColor: white, paddingTop: insets.top }, shadow]}>
      <OwnStatusBar barStyle={isCollapsed ? 'dark-content' : 'light-content'} />
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: primary, opacity: red }]} />
      <PageColumn style={styles.toolbar}>
        <View role="heading" aria-level={1}>
          <AssetSvgImage
            package="sarvo_ui_components"
            name="assets/logo/appbar_tarvel_logo.svg"
            height={32}
            color={color}
            label="Tarvel"
            testID="__appBarTarvelLogo__"
          />
        </View>
        {action?.({ color })}
      </PageColumn>
    </View>
  );
}

/** Another screen above home has its own, and so have the other tabs: the clock would be white on white there. */
function OwnStatusBar(props: StatusBarProps) {
  return useIsInFront() && <StatusBar {...props} />;
}

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: toolbarHeight,
    paddingLeft: spacing.m,
    paddingRight: spacing.xs,
  },
});
