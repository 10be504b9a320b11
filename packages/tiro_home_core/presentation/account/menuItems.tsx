import { SarvoIcon, type SarvoIconName } from 'sarvo_ui';
import type { ListMenuItem } from 'sarvo_ui_components';

export interface MenuRow {
  readonly testID?: string;
  readonly title: string;
  readonly icon: SarvoIconName;
  readonly onTap: () => void;
  readonly isShown?: boolean;
  readonly trailing?: ListMenuItem['trailing'];
}

/** The rows that are shown, as the menu draws them. */
export const menuItems = (rows: readonly MenuRow[]): readonly ListMenuItem[] =>
  rows
    .filter(({ isShown = true }) => isShown)
    .map(({ icon, testID = '', title, onTap, trailing }) => ({
      icon: <SarvoIcon name={icon} />,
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
