import { View } from 'react-native';
import { SarvoIcon, type SarvoIconName } from 'sarvo_ui';
import type { ListMenuItem } from 'sarvo_ui_components';

export interface MenuRow {
  readonly testID?: string;
  readonly title: string;
  readonly icon: SarvoIconName;
  /** What the icon says beyond the title, for those who don't see it. */
  readonly iconLabel?: string | undefined;
  readonly onTap: () => void;
  readonly isShown?: boolean;
  readonly trailing?: ListMenuItem['trailing'];
}

/** The rows that are shown, as the menu draws them. */
export const menuItems = (rows: readonly MenuRow[]): readonly ListMenuItem[] =>
  rows
    .filter(({ isShown = true }) => isShown)
    .map(({ icon, iconLabel, testID = '', title, onTap, trailing }) => ({
      icon: (
        <View role={iconLabel ? 'img' : undefined} aria-label={iconLabel}>
          <SarvoIcon name={icon} />
        </View>
      ),
      title,
      onTap,
      trailing,
      testID,
    }));

interface MenuGroup {
  readonly title: string;
  readonly items: readonly ListMenuItem[];
}

/** Groups without rows leave no trace; the others are set apart, each under its title where it has one. */
export function joinGroups(groups: readonly MenuGroup[]): readonly ListMenuItem[] {
  const joined: ListMenuItem[] = [{ title: '' }];
  groups.forEach(({ title, items }, index) => {
    const last = joined.pop();
    if (last === undefined) return;
    const heading = { sectionTitleBelow: title, sectionDividerBelow: index > 0 };
    joined.push(...(items.length > 0 ? [{ ...last, ...heading }, ...items] : [last]));
  });
  return joined;
}
