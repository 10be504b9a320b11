import '../assets/pictures.ts';
import { Fragment, type ReactElement, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry, useNavigator } from 'sarvo_core';
import {
  AssetSvgImage,
  argb,
  type Color,
  SarvoIconButton,
  showSarvoBottomSheet,
  spacing,
  useColorTheme,
  useControlNames,
  useInsets,
} from 'sarvo_ui';
import { type ListMenuItem, MenuListView } from '../menu/MenuListView.tsx';
import { ScrolledUnderContext } from '../scaffold/scrollReport.ts';
import { BottomDivider } from './BottomDivider.tsx';
import { SarvoAppBarTitle } from './SarvoAppBarTitle.tsx';

export type SarvoAppBarLeading = 'goBack' | 'close' | 'logo' | 'none';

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
  /** A `SearchBar`, in place of the title. */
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
  const noLeading = leading === 'none' || (leading === 'goBack' && goBack === undefined);
  const fill = backgroundColor ?? white;
  const bar = { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right };
  return (
    <View style={[bar, { backgroundColor: fill }, isScrolledUnder && styles.raised]} testID={testID}>
      <View style={[styles.toolbar, { height: barHeight - bottomHeight }]}>
        <Leading kind={leading} onGoBack={goBack} onClose={onClose} backgroundColor={backgroundColor} />
        <View style={styles.title}>
          {customTitle ?? (
            <View style={[styles.titlePadding, noLeading && styles.withoutLeading]}>
              <SarvoAppBarTitle {...{ noLeading, title, backgroundColor, searchBar }} />
            </View>
          )}
        </View>
        {actions?.map((action, index) => (
          <Fragment key={String(index)}>
            <View style={styles.action}>{action}</View>
          </Fragment>
        ))}
        {actions && <View style={styles.gap} />}
        {moreActionsMenuItems.length > 0 && (
          <MoreActions items={moreActionsMenuItems} backgroundColor={backgroundColor} />
        )}
      </View>
      {bottom ? (
        <View style={{ height: bottomHeight, justifyContent: 'flex-end' }}>
          {bottom}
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

interface LeadingProps {
  readonly kind: SarvoAppBarLeading;
  readonly onGoBack: (() => void) | undefined;
  readonly onClose: (() => void) | undefined;
  readonly backgroundColor: Color | undefined;
}

function Leading({ kind, onGoBack, onClose, backgroundColor }: LeadingProps) {
  const { backgroundGreyDark, grey1, primary } = useColorTheme();
  const names = useControlNames();
  const icon = { iconSize: 24, color: backgroundColor === backgroundGreyDark ? grey1 : primary };
  switch (kind) {
    case 'none':
      return null;
    case 'logo':
      return (
        <View style={styles.logo}>
          <AssetSvgImage
            package="sarvo_ui_components"
            name="assets/logo/appbar_tarvel_logo.svg"
            height={32}
            color={primary}
            label="Tarvel"
            testID="__appBarTarvelLogo__"
          />
        </View>
      );
    case 'close':
      return (
        <View style={styles.leading}>
          <SarvoIconButton
            {...icon}
            icon="close_outline"
            label={names.close}
            onPressed={() => onClose?.()}
            testID="__SarvoAppBarCloseButton__"
          />
        </View>
      );
    case 'goBack':
      return (
        onGoBack && (
          <View style={styles.leading}>
            <SarvoIconButton
              {...icon}
              icon="arrow_back_outline"
              label={names.back}
              onPressed={onGoBack}
              testID="__SarvoAppBarBackButton__"
            />
          </View>
        )
      );
  }
}

interface MoreActionsProps {
  readonly items: readonly ListMenuItem[];
  readonly backgroundColor: Color | undefined;
}

function MoreActions({ items, backgroundColor }: MoreActionsProps) {
  const { white, grey1, primary } = useColorTheme();
  const names = useControlNames();
  const navigator = useNavigator();
  const isWhite = backgroundColor === undefined || backgroundColor === white;
  const open = () =>
    showSarvoBottomSheet(navigator, () => <MenuListView items={items} scrollable={false} />, {
      label: names.more,
    });
  return (
    <View style={[styles.action, styles.more]}>
      <SarvoIconButton
        icon="ellipsis_horizontal_solid"
        iconSize={24}
        color={isWhite ? primary : grey1}
        label={names.more}
        onPressed={open}
        testID="__SarvoAppBarMoreActionsButton__"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  toolbar: { flexDirection: 'row', alignItems: 'center' },
  raised: { boxShadow: `0 1px 4px ${argb(0x407d7d7d)}` },
  leading: { width: toolbarHeight, alignItems: 'center' },
  logo: { width: 87, paddingLeft: spacing.m, paddingVertical: spacing.s },
  title: { flex: 1 },
  titlePadding: { paddingRight: spacing.xs },
  withoutLeading: { paddingLeft: spacing.m },
  action: { minWidth: 48, alignItems: 'center' },
  more: { marginRight: spacing.xs },
  gap: { width: spacing.xs },
});
