/*
 * Draws a centred title and text, with a button beneath them if there is an action. It uses React
 * Native alone and fixed colours, so it needs no theme, navigator or dependencies around it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

/**
 * `action` has to be named even when there is none: callers pass `undefined` on purpose and cannot
 * just forget it.
 */
interface MessageViewProps {
  readonly title: string;
  readonly text: string;
  readonly action: { readonly label: string; readonly onPress: () => void } | undefined;
}

/** A page with something to say and at most one thing to do. */
export function MessageView({ title, text, action }: MessageViewProps) {
  return (
    <View role="alert" style={styles.page}>
      <Text allowFontScaling={false} accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text allowFontScaling={false} style={styles.text}>
        {text}
      </Text>
      {action && (
        <Pressable accessibilityRole="button" onPress={action.onPress} style={styles.action}>
          <Text allowFontScaling={false} style={styles.label}>
            {action.label}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `minHeight` keeps the button easy to touch, as its label alone would be much lower.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    gap: 12,
    backgroundColor: '#fff',
  },
  title: { fontSize: 24, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 16, textAlign: 'center', color: '#383838' },
  action: { minHeight: 48, paddingHorizontal: 24, justifyContent: 'center' },
  label: { fontSize: 16, color: '#E11931', fontWeight: '600' },
});
