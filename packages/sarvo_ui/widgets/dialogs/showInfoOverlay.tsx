/*
 * Opens a small card with a title, a close icon and a text through the navigator's `showDialog`.
 * The exported function hands its arguments to the card, which takes its colours, the name of its
 * close icon and the `close` of its own dialog entry from hooks while it renders. Nothing comes
 * back to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { type SarvoNavigator, useEntry } from 'sarvo_core';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius, spacing } from '../../themes/layout.ts';
import { useControlNames } from '../../utils/useControlNames.ts';
import { TappableIcon } from '../icons/TappableIcon.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { ModalPage } from './ModalPage.tsx';

interface InfoOverlayProps {
  readonly title: string;
  readonly text: string;
  /** Test key of the close icon. */
  readonly closeKey?: string | undefined;
}

/** Explains what a small icon stands for. */
export function showInfoOverlay(
  navigator: SarvoNavigator,
  title: string,
  text: string,
  closeKey?: string,
): void {
  // The promise is dropped on purpose with `void`, so a caller cannot wait for the card to close.
  void navigator.showDialog(() => <InfoOverlay title={title} text={text} closeKey={closeKey} />);
}

function InfoOverlay({ title, text, closeKey }: InfoOverlayProps) {
  const { grey7, white } = useColorTheme();
  const names = useControlNames();
  // Called below without an argument, so that nothing the icon passes to its handler can become
  // the dialog's result.
  const { close } = useEntry();
  return (
    <ModalPage isDismissible label={title}>
      <View style={[styles.card, { backgroundColor: grey7 }]}>
        <View style={styles.head}>
          <SarvoText.subtitle2 role="heading" aria-level={2} style={styles.title}>
            {title}
          </SarvoText.subtitle2>
          <TappableIcon
            name="close_circle_outline"
            label={names.close}
            onPress={() => close()}
            testID={closeKey}
          />
        </View>
        <View style={[styles.content, { backgroundColor: white }]}>
          <SarvoText.body2>{text}</SarvoText.body2>
        </View>
      </View>
    </ModalPage>
  );
}

/**
 * The card does not clip its children, so `content` repeats the lower corner radii; without them
 * its white ground would show square corners.
 */
const styles = StyleSheet.create({
  card: { width: 312, maxWidth: '100%', borderRadius: radius.m },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s, padding: 12 },
  title: { flex: 1, paddingVertical: spacing.xs },
  content: { padding: 12, borderBottomLeftRadius: radius.m, borderBottomRightRadius: radius.m },
});
