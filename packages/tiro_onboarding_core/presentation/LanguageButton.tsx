/*
 * Draws one language as a name with a round radio button below, which carries a short text or an
 * icon. lookOf turns the language code into name, sign and test ID. The parent owns the selection:
 * it passes isSelected in and hears of presses through onPressed.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoIcon, SarvoText, ToggleArea, useColorTheme } from 'sarvo_ui';
import { L10nTiroOnboarding } from '../l10n/L10nTiroOnboarding.ts';
import { lookOf } from './languageButtons.ts';

interface LanguageButtonProps {
  readonly languageCode: string | null;
  readonly isSelected: boolean;
  readonly onPressed: () => void;
}

/** A round button under the language's name. */
export function LanguageButton({ languageCode, isSelected, onPressed }: LanguageButtonProps) {
  const l10n = useL10n(L10nTiroOnboarding);
  const { primary, white, grey7 } = useColorTheme();
  const { name, sign, testID } = lookOf(languageCode);
  const color = isSelected ? white : primary;
  // The visible name is hidden from screen readers because the ToggleArea has the same text as its
  // label, and it would be read twice.
  return (
    <View style={styles.column}>
      <SarvoText.subtitle2 aria-hidden softwrap={false} textAlign="center" style={styles.name}>
        {l10n[name]}
      </SarvoText.subtitle2>
      <ToggleArea
        role="radio"
        isChecked={isSelected}
        label={l10n[name]}
        onPress={onPressed}
        testID={testID}
        style={[styles.button, { borderColor: grey7, backgroundColor: isSelected ? primary : white }]}
      >
        {'text' in sign ? (
          <SarvoText.header6 color={color}>{l10n[sign.text]}</SarvoText.header6>
        ) : (
          <SarvoIcon name={sign.icon} size={sign.size} color={color} />
        )}
      </ToggleArea>
    </View>
  );
}

const size = 56;
/** Between two buttons. */
export const languageGap = 56;

/**
 * A name is 56 + 56 = 112 wide, and margins of -28 on both sides bring it back to the 56 of its
 * column. The row must therefore use languageGap as its gap, or neighbouring names overlap or
 * stand apart.
 */
const styles = StyleSheet.create({
  column: { width: size, alignItems: 'center', gap: 10 },
  // Reaches half-way to the neighbours, and moves none of them. A browser keeps a line within its column unless told.
  name: { width: size + languageGap, maxWidth: size + languageGap, marginHorizontal: -languageGap / 2 },
  button: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: size / 2,
  },
});
