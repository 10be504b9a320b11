import { type ReactNode, useEffect, useId, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useBackGuard, useEntry } from 'sarvo_core';
import { argb } from '../../themes/colors.ts';
import { spacing } from '../../themes/layout.ts';
import { nativeDriver } from '../../utils/nativeDriver.ts';

interface ModalPageProps {
  /** Whether Back and a tap beside the card close the dialog. */
  readonly isDismissible: boolean;
  /** What the dialog is about, for screen readers; its whole text when left out. */
  readonly label?: string | undefined;
  readonly children: ReactNode;
}

/** What every dialog stands on: the darkened screen below, and a card in its middle. */
export function ModalPage({ isDismissible, label, children }: ModalPageProps) {
  const { entry, close } = useEntry();
  const id = useId();
  useBackGuard(() => isDismissible);
  return (
    <View style={styles.page}>
      <Pressable
        // The keyboard and screen readers have Escape and Back.
        aria-hidden
        tabIndex={-1}
        onPress={() => entry.mayLeave() && close()}
        style={styles.backdrop}
        testID="modal-backdrop"
      />
      <Animated.View
        role="dialog"
        aria-modal
        nativeID={id}
        aria-label={label}
        aria-labelledby={label ? undefined : id}
        style={[styles.card, useGrowth()]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

function useGrowth() {
  const [scale] = useState(() => new Animated.Value(0.8));
  useEffect(() => {
    const easing = Easing.bezier(0, 0, 0.2, 1);
    Animated.timing(scale, { toValue: 1, duration: 150, easing, ...nativeDriver }).start();
  }, [scale]);
  return { transform: [{ scale }] };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.l },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: argb(0x8a000000) },
  card: { maxWidth: '100%', maxHeight: '100%' },
});
