import type { FC, ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import type { TextStyleName } from '../../themes/TextStyleThemeData.ts';

interface SpanProps {
  readonly children: ReactNode;
  readonly testID?: string;
  /** For what a screen reader has read already. */
  readonly 'aria-hidden'?: boolean;
}

interface ColoredSpanProps extends SpanProps {
  readonly color: Color;
}

interface LinkSpanProps extends SpanProps {
  readonly color?: Color | undefined;
  /** Makes the run a link. */
  readonly onPress?: (() => void) | undefined;
}

interface DecoratedSpanProps extends LinkSpanProps {
  /** With a decoration and no colour, the run takes the colour of the text around it. */
  readonly decoration?: TextStyle['textDecorationLine'];
}

function spanIn(name: TextStyleName): FC<DecoratedSpanProps> {
  function StyledSpan({ color, decoration, onPress, ...passedOn }: DecoratedSpanProps) {
    const { textPrimary } = useColorTheme();
    const textStyle = useTextStyleTheme()[name];
    const drawn = color ?? (decoration === undefined ? textPrimary : undefined);
    const added = { ...(drawn && { color: drawn }), ...(decoration && { textDecorationLine: decoration }) };
    return (
      <Text
        allowFontScaling={false}
        {...passedOn}
        {...(onPress && linkProps(onPress))}
        style={[textStyle, added]}
      />
    );
  }
  StyledSpan.displayName = `SarvoTextSpan.${name}`;
  return StyledSpan;
}

function linkProps(onPress: () => void) {
  // In the browser a run of text hears clicks only, and a link must answer to the return key too.
  const onKeyDown = (event: { readonly key?: string }) => {
    if (event.key === 'Enter') onPress();
  };
  return { role: 'link', onPress, onKeyDown } as const;
}

const Subtitle1 = spanIn('subtitle1');

/** A run of text inside a `SarvoText`: an amount in bold, a link in a sentence. */
export const SarvoTextSpan = {
  body1: spanIn('body1') as FC<SpanProps & { readonly color?: Color | undefined }>,
  body2: spanIn('body2'),
  body3: spanIn('body3') as FC<ColoredSpanProps>,
  caption2: spanIn('caption2') as FC<LinkSpanProps>,
  header5: spanIn('header5') as FC<SpanProps>,
  subtitle2: spanIn('subtitle2') as FC<SpanProps>,
  subtitle1LineThrough(props: SpanProps) {
    return <Subtitle1 {...props} color={useColorTheme().textSecondary} decoration="line-through" />;
  },
} as const;
