/*
 * Floats a round chatbot button over a help page, with a closable hint above it while there is
 * room. The page decides through isHidden and hasRoom what is shown, and learns of focus and
 * height through callbacks, which it needs to bring the button back and to pad its content.
 * Whether the hint was closed is kept in a cubit outside the component, so every page shares it.
 * Hint and button open the same chat screen.
 */
import { Animated, Easing, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Cubit, useBloc } from 'sarvo_bloc';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  radius,
  SarvoElevation,
  SarvoIcon,
  SarvoText,
  spacing,
  touchSize,
  useColorTheme,
  useControlNames,
  useFollowing,
  usePageWidth,
} from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';

/** Once closed, the hint stays away until the app starts again. */
class ChatbotHint extends Cubit<boolean> {
  hide(): void {
    this.emit(false);
  }
}
/**
 * One instance for the whole module: closing the hint on one page closes it on the others, and a
 * button mounted later starts without it.
 */
const chatbotHint = new ChatbotHint(true);

interface ChatbotButtonProps {
  /** Slides out of the way, while the customer reads on. */
  readonly isHidden: boolean;
  /** For a hint, below all that the page tells. */
  readonly hasRoom: boolean;
  /**
   * Called before the chat opens, so that the page can track the tap under its own event.
   */
  readonly onTap: () => void;
  /** By the Tab key also while it is hidden. */
  readonly onFocused: () => void;
  /** With the hint, while that is shown. */
  readonly onHeight: (height: number) => void;
}

/** Opens the chatbot from every page of the help centre. */
export function ChatbotButton({ isHidden, hasRoom, onTap, onFocused, onHeight }: ChatbotButtonProps) {
  const { contactUsChatbotTitle, velmoraChatProposal } = useL10n(L10nTiroContent);
  const { white, grey2 } = useColorTheme();
  const names = useControlNames();
  const navigator = useNavigator();
  const pageWidth = usePageWidth();
  // Out of sight also where the page is a column in the middle.
  const { width } = useWindowDimensions();
  // Subscribes to the shared cubit, so that hide() redraws the button without the hint.
  const isHintShown = useBloc(chatbotHint);
  // The button starts a full window width to the right and slides in on first show. Hiding sends
  // it back there, but it stays mounted, so it can still take focus; onFocused then lets the page
  // show it again. While shown, box-none lets touches through the empty parts of the column.
  const translateX = useFollowing(isHidden ? width : 0, {
    from: width,
    duration: 700,
    easing: easeOut,
  });
  // Shared by the hint's text and the round button, so both are tracked alike.
  const open = () => {
    onTap();
    void navigator.pushTyped(Screens.ChatbotScreen);
  };
  return (
    <Animated.View
      aria-hidden={isHidden}
      pointerEvents={isHidden ? 'none' : 'box-none'}
      onFocus={onFocused}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.column, { transform: [{ translateX }] }]}
    >
      {isHintShown && hasRoom && (
        <SarvoElevation style={styles.corners}>
          <View style={[styles.hint, styles.corners, { width: pageWidth * 0.5, backgroundColor: white }]}>
            <Pressable role="button" onPress={open} style={styles.text}>
              <SarvoText.subtitle2>{contactUsChatbotTitle}</SarvoText.subtitle2>
              <SarvoText.body3>{velmoraChatProposal}</SarvoText.body3>
            </Pressable>
            <Pressable
              role="button"
              aria-label={names.close}
              onPress={() => chatbotHint.hide()}
              style={styles.close}
              testID="__chatbotHintClose__"
            >
              <SarvoIcon name="close_circle_outline" size={20} color={grey2} />
            </Pressable>
          </View>
        </SarvoElevation>
      )}
      <SarvoElevation style={styles.round}>
        <Pressable
          role="button"
          aria-label={contactUsChatbotTitle}
          onPress={open}
          style={[styles.round, { backgroundColor: white }]}
          testID="__chatbotButton__"
        >
          <AssetSvgImage
            package="sarvo_ui_components"
            name="assets/svg/customer_service.svg"
            width={buttonSize}
            height={buttonSize}
          />
        </Pressable>
      </SarvoElevation>
    </Animated.View>
  );
}

/**
 * Starts fast and slows towards the end. Made once here, so each render passes the same function.
 */
const easeOut = Easing.out(Easing.ease);
const buttonSize = 80;

/**
 * The hint's text takes the width that the close button leaves. In round, a radius of half the
 * size, 40 for 80, makes a full circle.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: spacing.s },
  corners: { borderRadius: radius.m },
  hint: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: spacing.m },
  text: { flex: 1, paddingVertical: spacing.m - spacing.xs },
  close: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  round: { width: buttonSize, height: buttonSize, borderRadius: buttonSize / 2 },
});
