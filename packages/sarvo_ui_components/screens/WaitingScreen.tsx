/*
 * Stacks a heading, an animated figure and a message with a button, and lets the page grow beyond
 * a low window. The component keeps no state and no timer: the caller decides when the button can
 * be used, by passing `onButtonPressed`. Until then the button is laid out but neither seen nor
 * announced.
 */
import { StyleSheet, View } from 'react-native';
import { MainHeading, SarvoText, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';
import { JugglingVelmora } from '../progress/JugglingVelmora.tsx';
import { StickyFooterShadow } from '../scaffold/StickyFooterShadow.tsx';

interface WaitingScreenProps {
  readonly title: string;
  /**
   * Left out altogether when undefined, so a message that comes later does move the figure.
   */
  readonly message?: string | undefined;
  /** Keeps its room before it can be pressed: the picture stays where it is when the button comes. */
  readonly buttonText?: string | undefined;
  readonly onButtonPressed?: (() => void) | undefined;
}

/** Keeps the customer company while something takes longer. The body of a screen, without its frame. */
export function WaitingScreen({ title, message, buttonText, onButtonPressed }: WaitingScreenProps) {
  const { textSecondary } = useColorTheme();
  return (
    <StickyFooterShadow
      content={
        <View style={styles.page}>
          <View style={styles.heading}>
            <MainHeading title={title} centerAlign />
          </View>
          <View style={styles.figure}>
            <JugglingVelmora />
          </View>
          <View style={styles.rest}>
            {message !== undefined && (
              <SarvoText.body2 color={textSecondary} textAlign="center" style={styles.message}>
                {message}
              </SarvoText.body2>
            )}
            {buttonText !== undefined && (
              <View style={[styles.button, !onButtonPressed && styles.unseen]} aria-hidden={!onButtonPressed}>
                <TertiaryButton text={buttonText} onPressed={onButtonPressed} />
              </View>
            )}
          </View>
        </View>
      }
    />
  );
}

/**
 * `heading` and `rest` share the spare height equally, on top of their own. On a page of 624 with
 * parts of 60 and 100 around the figure's 264, each gets 100 more. A button that came later and
 * took 50 would lift the figure by 25, which is why `unseen` uses opacity and not `display:
 * 'none'`.
 */
const styles = StyleSheet.create({
  // Low windows scroll.
  page: { flexGrow: 1, alignItems: 'center' },
  heading: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'flex-end', paddingVertical: spacing.m },
  figure: { width: 264, height: 264, alignItems: 'center', justifyContent: 'center' },
  rest: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'flex-end', alignItems: 'center' },
  message: { paddingHorizontal: 30, paddingVertical: 6 },
  button: { paddingVertical: spacing.m },
  unseen: { opacity: 0 },
});
