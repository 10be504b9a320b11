/*
 * Draws the page shown when a screen could not be loaded: a title, some advice, a button to try
 * again and, where the navigator can pop, one to go back. The words follow the language of
 * Messages.locale. Trying again is left to the caller's onRetry, while going back hands this
 * page's own entry to the navigator's stack.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Messages } from 'sarvo_l10n';
import { EntryContext } from '../navigator/useEntry.ts';

// Built in, as the catalogues may be what failed to load.
const words = {
  vi: ['Trang này chưa tải được', 'Hãy kiểm tra kết nối mạng rồi thử lại.', 'Thử lại', 'Quay lại'],
  en: [
    "This page can't be loaded yet",
    'Please check your connection and try again.',
    'Try again',
    'Go back',
  ],
  id: ['Halaman ini belum dapat dimuat', 'Periksa koneksi Anda, lalu coba lagi.', 'Coba lagi', 'Kembali'],
  hi: ['यह पेज अभी लोड नहीं हो सका', 'कृपया अपना कनेक्शन जाँचें और फिर कोशिश करें।', 'फिर कोशिश करें', 'वापस जाएँ'],
} as const;

/** In place of a screen whose code did not arrive. */
export function LoadFailure({ onRetry }: { readonly onRetry: () => void }) {
  // Without an entry around it, the page still draws, but has no way back.
  const place = useContext(EntryContext);
  // "vi-VN" gives "vi". The cast keeps the compiler from telling of a missing row, so each
  // language that the app runs in needs one in the table above.
  const language = Messages.locale.slice(0, 2) as keyof typeof words;
  const [title, text, retry, back] = words[language];
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={[styles.text, styles.title]}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <Pressable accessibilityRole="button" onPress={onRetry} style={[styles.button, styles.main]}>
        <Text style={[styles.label, styles.mainLabel]}>{retry}</Text>
      </Pressable>
      {place?.navigator.canPop() && (
        <Pressable
          accessibilityRole="button"
          onPress={() => void place.navigator.stack.pop(place.entry)}
          style={styles.button}
        >
          <Text style={styles.label}>{back}</Text>
        </Pressable>
      )}
    </View>
  );
}

const red = '#E11931';
const fontFamily = 'Lexend, Poppins, system-ui, sans-serif';
/**
 * Where an element lists two styles, the later one wins: mainLabel turns the red of label white,
 * to be read on the red of main.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    gap: 8,
    backgroundColor: '#fff',
  },
  text: { fontFamily, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#383838' },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '600' },
  button: { minHeight: 48, paddingHorizontal: 32, borderRadius: 24, justifyContent: 'center' },
  main: { marginTop: 16, backgroundColor: red },
  label: { fontFamily, fontSize: 14, fontWeight: '600', color: red },
  mainLabel: { color: '#fff' },
});
