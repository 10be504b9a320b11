import { type ReactElement, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry, useNavigator } from 'sarvo_core';
import { argb, type Color, PageColumn, spacing, useColorTheme, useInsets } from 'sarvo_ui';
import type { ListMenuItem } from '../menu/MenuListView.tsx';
import { AppBarKeyContext } from '../scaffold/AppBarKeyContext.ts';
import { ScrolledUnderContext } from '../scaffold/scrollReport.ts';
import { AppBarLeading, type SarvoAppBarLeading } from './AppBarLeading.tsx';
import { BottomDivider } from './BottomDivider.tsx';
import { MoreActions } from './MoreActions.tsx';
import { SarvoAppBarTitle } from './SarvoAppBarTitle.tsx';

interface SarvoAppBarProps {
  readonly title?: string | undefined;
  /** Replaces the whole title area. */
  readonly customTitle?: ReactNode;
  readonly leading?: SarvoAppBarLeading;
  /** Run by the back arrow in place of leaving the screen. */
  readonly onGoBack?: (() => void) | undefined;
  readonly onClose?: (() => void) | undefined;
  readonly actions?: readonly ReactElement[] | undefined;
  /** Opened in a sheet by a button at the end. */
  readonly moreActionsMenuItems?: readonly ListMenuItem[];
  /** A `SearchBar`, in place of the title, which only screen readers and the browser's tab then have. */
  readonly searchBar?: ReactElement | undefined;
  /** White when left out; title and icons take their colours from it. */
  readonly backgroundColor?: Color | undefined;
  /** Tabs or filters under the bar. */
  readonly bottom?: ReactElement | undefined;
  readonly bottomHeight?: number;
  /** The height of all, `bottom` included. */
  readonly barHeight?: number;
  readonly showBottomDivider?: boolean;
  readonly testID?: string | undefined;
}

const toolbarHeight = 56;

/** The bar at the top of a screen. */
export function SarvoAppBar({
  title = '',
  customTitle,
  leading = 'goBack',
  onGoBack,
  onClose,
  actions,
  moreActionsMenuItems = [],
  searchBar,
  backgroundColor,
  bottom,
  bottomHeight = 0,
  barHeight = toolbarHeight + bottomHeight,
  showBottomDivider = true,
  testID,
}: SarvoAppBarProps) {
  const { white } = useColorTheme();
  const insets = useInsets();
  const goBack = useGoBack(onGoBack);
  const isScrolledUnder = useContext(ScrolledUnderContext);
  const appBarKey = useContext(AppBarKeyContext);
  const noLeading = leading === 'none' || (leading === 'goBack' && goBack === undefined);
  const fill = backgroundColor ?? white;
  const bar = { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right };
  return (
    <View
      style={[bar, { backgroundColor: fill }, isScrolledUnder && styles.raised]}
      testID={testID ?? appBarKey}
    >
      <PageColumn style={[styles.toolbar, { minHeight: barHeight - bottomHeight }]}>
        <AppBarLeading
          kind={leading}
          onGoBack={goBack}
          onClose={onClose ?? goBack}
          backgroundColor={backgroundColor}
        />
        <View style={styles.title}>
          {customTitle ?? (
            <View style={[styles.titlePadding, noLeading && styles.withoutLeading]}>
              <SarvoAppBarTitle {...{ noLeading, title, backgroundColor, searchBar }} />
            </View>
          )}
        </View>
        {actions?.map((action, index) => (
          <View key={String(index)} style={styles.action}>
            {action}
          </View>
        ))}
        {actions && <View style={styles.gap} />}
        {moreActionsMenuItems.length > 0 && (
          <MoreActions items={moreActionsMenuItems} backgroundColor={backgroundColor} />
        )}
      </PageColumn>
      {bottom ? (
        <View style={{ height: bottomHeight, justifyContent: 'flex-end' }}>
          <PageColumn>{bottom}</PageColumn>
          {showBottomDivider && <BottomDivider />}
        </View>
      ) : (
        <BottomDivider color={fill} />
      )}
    </View>
  );
}

/** Nothing on the first screen of the app, which has no way back. */
function useGoBack(onGoBack: (() => void) | undefined): (() => void) | undefined {
  const { entry, close } = useEntry();
  const { stack } = useNavigator();
  if (onGoBack) return onGoBack;
  return stack.entries[0] === entry ? undefined : () => entry.mayLeave() && close();
}

const styles = StyleSheet.create({
  toolbar: { flexDirection: 'row', alignItems: 'center' },
  raised: { boxShadow: `0 1px 4px ${argb(0x407d7d7d)}` },
  title: { flex: 1 },
  titlePadding: { paddingRight: spacing.xs },
  withoutLeading: { paddingLeft: spacing.m },
  action: { minWidth: 48, alignItems: 'center' },
  gap: { width: spacing.xs },
});
