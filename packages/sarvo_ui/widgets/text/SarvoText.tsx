/*
 * Builds one text component for each style of the type scale, all through the same factory. A
 * component reads colours and text styles from the theme when it renders, works out how many lines
 * are allowed, and lays the caller's style over the rest. The components are made once while the
 * module loads, which keeps their identity stable: made during a render, they would be mounted
 * anew each time.
 */
import type { FC, ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import type { TextStyleName } from '../../themes/TextStyleThemeData.ts';
import { roomForAccents } from './roomForAccents';

/**
 * What goes to Text untouched. Font scaling and the number of lines are left out, as the component
 * sets them itself.
 */
type PassedOn = Pick<
  TextProps,
  | 'testID'
  | 'nativeID'
  | 'role'
  | 'selectable'
  | 'onLayout'
  | 'accessibilityLabel'
  | `aria-${'hidden' | 'label' | 'live'}`
>;

interface SarvoTextProps extends PassedOn {
  readonly children: ReactNode;
  /** The main text colour when left out. */
  readonly color?: Color | undefined;
  readonly textAlign?: TextStyle['textAlign'];
  /** `false` keeps the text on one line. */
  readonly softwrap?: boolean | undefined;
  /**
   * "visible" lifts the limit on lines even when `maxLines` is set. "fade" is drawn like "clip".
   */
  readonly overflow?: 'clip' | 'fade' | 'ellipsis' | 'visible' | undefined;
  readonly maxLines?: number | undefined;
  /** The rank of a text with the role "heading". */
  readonly 'aria-level'?: number | undefined;
  /** Place and room among its neighbours; size and weight come from the type scale. */
  readonly style?: StyleProp<TextStyle>;
}

/**
 * Makes the colour required for some styles. This holds for the type checker only; at run time
 * they share the code of the others.
 */
interface ColoredTextProps extends SarvoTextProps {
  readonly color: Color;
}

function textIn(name: TextStyleName, decoration?: TextStyle): FC<SarvoTextProps> {
  function StyledText({
    color,
    textAlign,
    softwrap = true,
    overflow,
    maxLines,
    style,
    ...passedOn
  }: SarvoTextProps) {
    const colors = useColorTheme();
    const textStyle = useTextStyleTheme()[name];
    // Used only where `maxLines` is left out: "ellipsis" alone gives 1 line, with `maxLines` 2 it
    // gives 2. Plain text has no limit.
    const fewest = !softwrap || overflow === 'ellipsis' ? 1 : undefined;
    const lines = overflow === 'visible' ? undefined : (maxLines ?? fewest);
    return (
      <Text
        allowFontScaling={false}
        {...passedOn}
        numberOfLines={lines}
        ellipsizeMode={overflow === 'clip' || overflow === 'fade' ? 'clip' : 'tail'}
        style={[
          textStyle,
          { color: color ?? colors.textPrimary, textAlign },
          roomForAccents(lines),
          decoration,
          style,
        ]}
      />
    );
  }
  // Without it React's tools would list each of these components as StyledText.
  StyledText.displayName = `SarvoText.${name}`;
  return StyledText;
}

const lineThrough = { textDecorationLine: 'line-through' } as const;

/** A block of text in a style of the type scale: `<SarvoText.body2>…</SarvoText.body2>`. */
export const SarvoText = {
  header4: textIn('header4'),
  header5: textIn('header5'),
  header6: textIn('header6'),
  subtitle1: textIn('subtitle1'),
  subtitle2: textIn('subtitle2'),
  body1: textIn('body1'),
  body2: textIn('body2'),
  body3: textIn('body3'),
  body3LineThrough: textIn('body3', lineThrough) as FC<ColoredTextProps>,
  caption1: textIn('caption1'),
  caption2: textIn('caption2'),
  caption4: textIn('caption4') as FC<ColoredTextProps>,
  button1: textIn('button1') as FC<ColoredTextProps>,
  button2: textIn('button2'),
} as const;
