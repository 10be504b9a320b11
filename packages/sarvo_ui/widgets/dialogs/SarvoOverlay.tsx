/*
 * Lays out a dialog's title, body and buttons on a white card. All of it sits in one scroll view,
 * so content taller than the screen can still be reached. Opening and closing are left to others:
 * the card only draws what it is given.
 */
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, type TextStyle, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius, spacing } from '../../themes/layout.ts';
import { VerticalButtonsLayout } from '../buttons/VerticalButtonsLayout.tsx';
import { SarvoText } from '../text/SarvoText.tsx';

interface SarvoOverlayProps {
  readonly title?: string | undefined;
  readonly titleAlign?: TextStyle['textAlign'];
  readonly body?: ReactNode;
  readonly primaryButton?: ReactElement | undefined;
  readonly secondaryButton?: ReactElement | undefined;
  readonly tertiaryButton?: ReactElement | undefined;
  readonly testID?: string | undefined;
}

/** The buttons bring this much padding of their own. */
const buttonInset = 12;

/** A dialog's card: title, body and up to three buttons. */
export function SarvoOverlay({
  title,
  titleAlign = 'center',
  body,
  primaryButton,
  secondaryButton,
  tertiaryButton,
  testID,
}: SarvoOverlayProps) {
  const { white } = useColorTheme();
  const hasButtons = [primaryButton, secondaryButton, tertiaryButton].some(Boolean);
  // With a button, the sides get `spacing.l - 12`, and title, body and button column each add 12
  // of their own, so all of them start `spacing.l` from the edge. Without one the inset is 0 and
  // the card's padding does it alone.
  const inset = hasButtons ? buttonInset : 0;
  // The card is 312 wide where there is room and narrower where there is not. `flexShrink` lets
  // its height give way too, which is what makes the content scroll.
  const card = {
    width: 312,
    maxWidth: '100%',
    flexShrink: 1,
    backgroundColor: white,
    borderRadius: radius.m,
  } as const;
  const padding = {
    paddingTop: spacing.l,
    paddingHorizontal: spacing.l - inset,
    paddingBottom: spacing.l - inset,
  };
  return (
    <View style={card} testID={testID}>
      <ScrollView contentContainerStyle={padding}>
        {title ? (
          <View style={{ paddingHorizontal: inset, paddingBottom: spacing.s }}>
            <SarvoText.subtitle1 role="heading" aria-level={2} textAlign={titleAlign}>
              {title}
            </SarvoText.subtitle1>
          </View>
        ) : null}
        {body && <View style={{ paddingHorizontal: inset, paddingBottom: inset }}>{body}</View>}
        {hasButtons && <VerticalButtonsLayout {...{ primaryButton, secondaryButton, tertiaryButton }} />}
      </ScrollView>
    </View>
  );
}
