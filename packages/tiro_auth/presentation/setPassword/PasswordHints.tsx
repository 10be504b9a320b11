/*
 * Renders one row per password rule and judges each row again whenever the password changes. The
 * domain's list of hints sets the rows and their order, and the same domain module decides whether
 * one is met. An unmet rule is shown in a neutral colour and not as an error, because typing may
 * still be under way. The icon's label says in words what its colour shows.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import type { TiroIdentityConfiguration } from 'tiro_config';
import { isHintMet, passwordHints } from '../../domain/setPassword/passwordRules.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface PasswordHintsProps {
  readonly password: string;
  readonly rules: TiroIdentityConfiguration;
}

/** Marks, while a new password is typed, what it has and what it lacks. */
export function PasswordHints({ password, rules }: PasswordHintsProps) {
  const l10n = useL10n(L10nTiroAuth);
  const { success, textSecondary } = useColorTheme();
  // Keyed by hint name, so a hint added to the domain list needs a text here as well.
  const texts = {
    length: l10n.passwordValidationErrorLength,
    digitsAndLetterCases: l10n.passwordValidationErrorDigitsLowerUperCaseLetters,
    specialCharacter: l10n.passwordValidationErrorSpecialCharachters,
  };
  return (
    <View role="list" style={styles.hints}>
      {passwordHints.map((hint) => {
        // Judged on its own for each row, so one rule can be met while another is not.
        const isMet = isHintMet(hint, password, rules);
        return (
          <View key={hint} accessible role="listitem" style={styles.hint}>
            <View role="img" aria-label={isMet ? l10n.passwordRuleMet : l10n.passwordRuleNotMet}>
              <SarvoIcon
                name="shield_checkmark_outline"
                size={18}
                color={isMet ? success : textSecondary}
                testID={`__shieldCheckmarkOutline${isMet ? 'Green' : 'Shadow'}Icon__`}
              />
            </View>
            <SarvoText.caption1 color={textSecondary} style={styles.text}>
              {texts[hint]}
            </SarvoText.caption1>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  hints: { paddingHorizontal: spacing.l, paddingTop: spacing.s, paddingBottom: spacing.m, gap: spacing.s },
  hint: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  text: { flex: 1 },
});
