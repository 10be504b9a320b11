/*
 * Stands in for a page that failed to draw, and offers a main button and mostly a way out. The
 * error and whether anything was typed give a reason, and the reason picks the title, the text and
 * the button's label. Pressing the button loads the whole app again where that is needed, and then
 * calls onRetry. The way out depends on what lies below the page in the navigator.
 */
import { type ContextType, useContext } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Messages } from 'sarvo_l10n';
import { useBlank } from '../navigator/useBlank.ts';
import { EntryContext } from '../navigator/useEntry.ts';
import { mayStartAnew } from '../routes/changesUnderWay.ts';
import { reloadPage } from '../routes/reloadPage';
import { isMissingCode, LateCode, OldVersion } from './isMissingCode.ts';
import { useArrival } from './useArrival.ts';

// Built in, as the catalogues may be what failed to load.
const words = {
  vi: {
    missing: ['Trang này chưa tải được', 'Hãy kiểm tra kết nối mạng rồi thử lại.'],
    broken: ['Trang này đang gặp sự cố', 'Vui lòng thử lại.'],
    old: [
      'Ứng dụng có phiên bản mới',
      'Trang này chỉ mở được trong phiên bản mới. Khi tải, những gì bạn đã nhập mà chưa gửi xong sẽ mất.',
    ],
    load: 'Tải phiên bản mới',
    stuck: [
      'Trang này chưa tải được',
      'Hãy tải lại ứng dụng để thử lại. Khi tải, những gì bạn đã nhập mà chưa gửi xong sẽ mất.',
    ],
    reload: 'Tải lại ứng dụng',
    retry: 'Thử lại',
    back: 'Quay lại',
    home: 'Về trang chủ',
  },
  en: {
    missing: ["This page can't be loaded yet", 'Please check your connection and try again.'],
    broken: ["This page doesn't work right now", 'Please try again.'],
    old: [
      'There is a new version of the app',
      'This page opens only in the new version. Loading it will lose what you have typed and not sent yet.',
    ],
    load: 'Load the new version',
    stuck: [
      "This page can't be loaded yet",
      'Load the app again to give it another try. That will lose what you have typed and not sent yet.',
    ],
    reload: 'Load the app again',
    retry: 'Try again',
    back: 'Go back',
    home: 'Go to the home page',
  },
  id: {
    missing: ['Halaman ini belum dapat dimuat', 'Periksa koneksimu, lalu coba lagi.'],
    broken: ['Halaman ini sedang bermasalah', 'Silakan coba lagi.'],
    old: [
      'Ada versi baru aplikasi',
      'Halaman ini hanya bisa dibuka di versi baru. Saat dimuat, isian yang belum selesai kamu kirim akan hilang.',
    ],
    load: 'Muat versi baru',
    stuck: [
      'Halaman ini belum dapat dimuat',
      'Muat ulang aplikasi untuk mencoba lagi. Saat dimuat, isian yang belum selesai kamu kirim akan hilang.',
    ],
    reload: 'Muat ulang aplikasi',
    retry: 'Coba lagi',
    back: 'Kembali',
    home: 'Ke beranda',
  },
  hi: {
    missing: ['यह पेज अभी लोड नहीं हो सका', 'कृपया अपना कनेक्शन जांचें और फिर कोशिश करें।'],
    broken: ['यह पेज अभी काम नहीं कर रहा है', 'कृपया फिर कोशिश करें।'],
    old: [
      'ऐप का नया वर्शन आ गया है',
      'यह पेज सिर्फ़ नए वर्शन में खुलता है। उसे लोड करने पर, आपने जो भरा है और अभी नहीं भेजा, वह मिट जाएगा।',
    ],
    load: 'नया वर्शन लोड करें',
    stuck: [
      'यह पेज अभी लोड नहीं हो सका',
      'फिर कोशिश करने के लिए ऐप दोबारा लोड करें। उसे लोड करने पर, आपने जो भरा है और अभी नहीं भेजा, वह मिट जाएगा।',
    ],
    reload: 'ऐप दोबारा लोड करें',
    retry: 'फिर कोशिश करें',
    back: 'वापस जाएं',
    home: 'होम पेज पर जाएं',
  },
} as const;

/**
 * From the reason to the key of the main button's label: 'old' gives texts.load, while 'missing'
 * and 'broken' share texts.retry.
 */
const labels = { old: 'load', stuck: 'reload', missing: 'retry', broken: 'retry' } as const;

/** In the customer's language. */
export const pageWords = () => words[Messages.locale.slice(0, 2) as keyof typeof words];

interface PageFailureProps {
  readonly error: unknown;
  readonly onRetry: () => void;
}

/** In place of a page whose code did not arrive or does not work. */
export function PageFailure({ error, onRetry }: PageFailureProps) {
  // Null where no navigator entry lies above. Then there is no way out to offer, and nothing
  // counts as typed.
  const place = useContext(EntryContext);
  useBlank(true);
  // The first two letters of the locale pick the set, so en_PH and en_IN both read 'en'. A locale
  // in a further language needs its own set above, as the cast hides a missing one from the type
  // checker.
  const texts = pageWords();
  const wayOut = place && wayOutOf(place);
  const isStuck = error instanceof LateCode && error.isStuck;
  // hasInput is read while drawing, so the reason reflects what had been typed by then.
  const reason = reasonOf(error, place?.navigator.stack.hasInput);
  const [title, text] = texts[reason];
  // For these two reasons the text on the page has already warned that typed input will be lost,
  // so pressing the button is the consent.
  const isAsked = reason === 'old' || reason === 'stuck';
  const tryAgain = async () => {
    // A stuck error without typed input shows a plain retry, so mayStartAnew is asked at the
    // moment of the press. If it refuses, or there is no entry, the app isn't reloaded and only
    // onRetry runs.
    if (isAsked || (isStuck && place && (await mayStartAnew(place.navigator)))) await reloadPage();
    onRetry();
  };
  // Gets the same onRetry as the button, so drawing anew need not wait for a press.
  useArrival(error, onRetry);

  return (
    <View style={styles.page}>
      <Text allowFontScaling={false} accessibilityRole="header" style={[styles.text, styles.title]}>
        {title}
      </Text>
      <Text allowFontScaling={false} style={styles.text}>
        {text}
      </Text>
      <Pressable
        accessibilityRole="button"
        onPress={() => void tryAgain()}
        style={[styles.button, styles.main]}
      >
        <Text allowFontScaling={false} style={[styles.label, styles.mainLabel]}>
          {texts[labels[reason]]}
        </Text>
      </Pressable>
      {wayOut && (
        <Pressable accessibilityRole="button" onPress={wayOut.take} style={styles.button}>
          <Text allowFontScaling={false} style={styles.label}>
            {texts[wayOut.label]}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/** Where the app must start anew, and would lose what was typed, it asks. */
function reasonOf(error: unknown, hasInput = false) {
  // The order matters. An old version is told as such whether or not anything was typed, as
  // retrying can't help there.
  if (error instanceof OldVersion) return 'old';
  // Without input there is nothing to warn of, so a stuck error falls through to the next line and
  // gets a retry button, behind which tryAgain may still reload.
  if (error instanceof LateCode && error.isStuck && hasInput) return 'stuck';
  return isMissingCode(error) ? 'missing' : 'broken';
}

/** Back where something lies below the page, else home, unless that is what fails. */
function wayOutOf({ navigator, entry }: NonNullable<ContextType<typeof EntryContext>>) {
  // Names this page's own entry to the stack, rather than leaving open which one is meant.
  if (navigator.canPop()) return { label: 'back', take: () => void navigator.stack.pop(entry) } as const;
  // Home is the page that failed here, so a button to it would lead back to the same failure. An
  // entry without route arguments passes this check and is offered home.
  if (entry.content.routeArguments?.route.type === 'MainScreen') return undefined;
  return { label: 'home', take: () => void navigator.toMainScreen() } as const;
}

/**
 * Colours are written out rather than taken from the theme, so this page needs no theme to be
 * drawn.
 */
const red = '#E11931';
const fontFamily = 'Lexend, Poppins, system-ui, sans-serif';
/**
 * Later styles in an array win: the title takes its size 20 over the 14 of text, and mainLabel
 * turns the red label white on the red button.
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
