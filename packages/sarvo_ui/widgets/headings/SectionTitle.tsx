/*
 * Draws a padded caption in the theme's secondary text colour, as wide as its parent. Screen
 * readers get it as a level 2 heading, the same rank that `SectionHeading` gives its title.
 */
import { type TextStyle, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { SarvoText } from '../text/SarvoText.tsx';

interface SectionTitleProps {
  readonly title: string;
  readonly textAlign?: TextStyle['textAlign'];
}

/** A small grey caption above a group. */
export function SectionTitle({ title, textAlign }: SectionTitleProps) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={{ alignSelf: 'stretch', padding: 12 }}>
      <SarvoText.subtitle2 role="heading" aria-level={2} color={textSecondary} textAlign={textAlign}>
        {title}
      </SarvoText.subtitle2>
    </View>
  );
}
