import { Fragment, useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useBloc } from 'sarvo_bloc';
import { FadingMessage } from './FadingMessage.tsx';
import { type MessageQueue, snackBars, toasts } from './MessageQueue.ts';

// Dialogs are windows of their own on iOS, and messages stand above them.
const Window = Platform.OS === 'ios' ? FullWindowOverlay : Fragment;

/** Where snack bars and toasts appear. The app's root draws it once, after the screens. */
export function MessageLayer() {
  return (
    <Window>
      <View style={styles.layer}>
        <Turn queue={snackBars} />
        <Turn queue={toasts} />
      </View>
    </Window>
  );
}

function Turn({ queue }: { readonly queue: MessageQueue }) {
  const [message] = useBloc(queue);
  useEffect(() => () => queue.clear(), [queue]);
  return (
    // Always there: screen readers tell what appears in a region that they know.
    <View aria-live="polite" style={styles.layer}>
      {message && <FadingMessage key={message.id} message={message} onGone={() => queue.remove(message)} />}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
