import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import type { ChipTheme } from '../chips/SimpleChip.tsx';
import { Tag } from '../chips/Tag.tsx';

interface SimpleBadgeProps {
  readonly text: string;
  /** White on the brand colour when left out. */
  readonly theme?: ChipTheme;
  readonly testID?: string;
}

/** Marks something as new, or counts it. */
export function SimpleBadge({ text, theme, testID }: SimpleBadgeProps) {
  const { white, primary } = useColorTheme();
  const colors = theme ?? { textColor: white, backgroundColor: primary };
  return <Tag {...colors} text={text} padding={spacing.xs} corner={100} testID={testID} />;
}
