import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { argb, SarvoText, spacing, touchSize } from 'sarvo_ui';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** For above the number keyboard of iOS, which has no key of its own to close it. */
export function InputDoneView() {
  const { done } = useL10n(L10nTiroLoanOriginationUnified);
  return (
    <View style={styles.bar}>
      <Pressable role="button" onPress={() => Keyboard.dismiss()} style={styles.button}>
        <SarvoText.body1 color={argb(0xff007aff)}>{done}</SarvoText.body1>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', backgroundColor: argb(0xffefeff4) },
  button: { minWidth: touchSize, minHeight: touchSize, justifyContent: 'center', paddingRight: spacing.l },
});
