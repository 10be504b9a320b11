/*
 * Draws the entry of a PIN: a row of boxes, the rules or a confirmation, a switch for showing the
 * digits, and the number keys. It keeps no state, so each key is reported to the parent, which
 * passes the new PIN back in. Both the first and the repeated entry use it and differ only in the
 * title, the confirmation and the progress.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  InputField,
  MainHeading,
  SarvoIcon,
  SarvoText,
  spacing,
  TertiaryButton,
  useColorTheme,
} from 'sarvo_ui';
import {
  ProgressContainer,
  SarvoAppBar,
  SarvoScaffold,
  SecureNumericKeyboard,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { pinLength } from '../../application/PinEntry.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

interface PinViewProps {
  readonly title: string;
  /**
   * The digits typed so far, from none up to pinLength. It is a string because a leading zero
   * counts.
   */
  readonly pin: string;
  /**
   * Affects only what the boxes show; the PIN itself is passed in readable either way.
   */
  readonly isShown: boolean;
  /** It is the same as the first time. */
  readonly isRight?: boolean;
  /**
   * The content stays visible beneath the progress, so the boxes do not vanish while the PIN is
   * being sent.
   */
  readonly isLoading?: boolean;
  /**
   * Gets one digit as a number; the parent has to append it to the string.
   */
  readonly onDigit: (digit: number) => void;
  readonly onBackspace: () => void;
  readonly onToggleShown: () => void;
}

export function PinView(props: PinViewProps) {
  const {
    title,
    pin,
    isShown,
    isRight = false,
    isLoading = false,
    onDigit,
    onBackspace,
    onToggleShown,
  } = props;
  const l10n = useL10n(L10nTiroCards);
  // With the PIN "25" hidden, boxes 0 and 1 show a dot, box 2 is active and the rest are empty.
  // Once all digits are typed, the index never equals the length and no box is active. The label
  // for screen readers gives only the count of digits, so the PIN is not read out even while it is
  // shown.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroCardsPinSetupTitle} />}
      body={
        <ProgressContainer isLoading={isLoading} keepContentVisible>
          <StickyFooterShadow
            content={
              <>
                <MainHeading title={title} centerAlign />
                <View style={styles.boxes} role="img" aria-label={`${pin.length}/${pinLength}`}>
                  {Array.from({ length: pinLength }, (_, index) => (
                    <InputField
                      key={String(index)}
                      value={pin[index] && (isShown ? pin[index] : '•')}
                      isActive={index === pin.length}
                      isEnabled
                    />
                  ))}
                </View>
                <View style={styles.rules}>{isRight ? <AllIsWell /> : <Rules />}</View>
                <View style={styles.button}>
                  <TertiaryButton
                    text={isShown ? l10n.tiroCardsPinSetupHide : l10n.tiroCardsPinSetupShow}
                    onPressed={onToggleShown}
                    testID="__showPinButton__"
                  />
                </View>
              </>
            }
            footer={<SecureNumericKeyboard onNumber={onDigit} onBackspace={onBackspace} />}
          />
        </ProgressContainer>
      }
    />
  );
}

/**
 * The same two rules make up the notice in NewPin after a rejected PIN, so a new rule has to be
 * added in both places.
 */
function Rules() {
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nTiroCards);
  const texts = [l10n.tiroCardsPinSetupNoConsecutiveNumbers, l10n.tiroCardsPinSetupNoRepeatingNumbers];
  return texts.map((text) => (
    <SarvoText.body2 key={text} color={textSecondary} textAlign="center">
      {text}
    </SarvoText.body2>
  ));
}

/**
 * Takes the place of the rules once the parent says that the entry is right; nothing is checked
 * here.
 */
function AllIsWell() {
  const { success } = useColorTheme();
  const l10n = useL10n(L10nTiroCards);
  return (
    <View style={styles.line}>
      <SarvoIcon name="checkmark_circle_outline" color={success} />
      <SarvoText.body2>{l10n.tiroCardsPinSetupYouFollowedAllPinRequirements}</SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', justifyContent: 'center', gap: spacing.m, paddingHorizontal: spacing.m },
  rules: { alignItems: 'center', padding: spacing.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  button: { alignItems: 'center' },
});
