import { type ReactNode, useId } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { withOpacity } from '../themes/colors.ts';
import { pageWidth, radius, spacing, touchSize } from '../themes/layout.ts';
import { useInsets } from '../utils/useInsets.ts';
import { useSheetSlide } from './useSheetSlide.ts';

interface BottomSheetProps {
  /** How much of the free height the sheet may take, from 0 to 1. */
  readonly heightShare: number;
  readonly label: string | undefined;
  /** Gives whether the sheet goes. */
  readonly onDismiss: () => boolean;
  readonly onTapBeside?: (() => unknown) | undefined;
  readonly children: ReactNode;
}

/** The part of the screen that stays visible above the tallest sheet. */
const topGap = touchSize;

export function BottomSheet({ heightShare, label, onDismiss, onTapBeside, children }: BottomSheetProps) {
  const { grey1, grey6, white } = useColorTheme();
  const screen = useWindowDimensions();
  const { bottom } = useInsets();
  const { translateY, handle } = useSheetSlide(onDismiss);
  const id = useId();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <Pressable
        // The keyboard and screen readers have Escape and Back.
        aria-hidden
        tabIndex={-1}
        onPress={onTapBeside}
        testID="sheet-backdrop"
        style={[StyleSheet.absoluteFill, { backgroundColor: withOpacity(grey1, 0.5) }]}
      />
      <Animated.View
        role="dialog"
        aria-modal
        nativeID={id}
        aria-label={label}
        aria-labelledby={label ? undefined : id}
        style={[
          styles.sheet,
          {
            maxHeight: Math.min(screen.height * heightShare, screen.height - topGap),
            backgroundColor: white,
            transform: [{ translateY }],
          },
        ]}
      >
        <View {...handle} style={styles.handleArea} testID="sheet-handle">
          <View style={[styles.handle, { backgroundColor: grey6 }]} />
        </View>
        <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" style={styles.content}>
          {children}
          <View style={{ height: bottom }} />
        </ScrollView>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

// Browsers take a pull for scrolling unless told otherwise; phones don't know the word.
const notScrolling = { touchAction: 'none' } as object;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: pageWidth,
    flexShrink: 1,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    overflow: 'hidden',
  },
  // Reaches over the content, or a finger would miss it.
  handleArea: {
    alignItems: 'center',
    height: touchSize,
    marginBottom: 32 - touchSize,
    paddingTop: spacing.l,
    zIndex: 1,
    ...notScrolling,
  },
  handle: { width: 40, height: 8, borderRadius: 100 },
  content: { flexShrink: 1, flexGrow: 0 },
});
