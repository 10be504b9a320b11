import { type ReactNode, useEffect } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useBloc } from 'sarvo_bloc';
import { LiveRegion } from '../../containers/LiveRegion.tsx';
import { useInsets } from '../../utils/useInsets.ts';
import { FadingMessage } from './FadingMessage.tsx';
import { type MessageQueue, snackBars, toasts } from './MessageQueue.ts';

interface MessageLayerProps {
  /** Messages wait for whom they are for. */
  readonly isWaiting?: boolean;
}

/** Where snack bars and toasts appear, above the keyboard. The app's root draws it once, after the screens. */
export function MessageLayer({ isWaiting = false }: MessageLayerProps) {
  const { bottom } = useInsets();
  return (
    <Window>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.layer}>
        <View style={styles.room}>
          <Turn queue={snackBars} isWaiting={isWaiting} />
          <Turn queue={toasts} isWaiting={isWaiting} />
        </View>
      </KeyboardAvoidingView>
    </Window>
  );
}

// It is always there: as a modal window, it would leave VoiceOver nothing else to read. Browsers' types lack the word.
const notModal = { unstable_accessibilityContainerViewIsModal: false } as object;

/** Dialogs are windows of their own on iOS, and messages stand above them. */
const Window = ({ children }: { readonly children: ReactNode }) =>
  Platform.OS === 'ios' ? <FullWindowOverlay {...notModal}>{children}</FullWindowOverlay> : children;

function Turn({ queue, isWaiting }: Required<MessageLayerProps> & { readonly queue: MessageQueue }) {
  const [first] = useBloc(queue);
  const message = isWaiting ? undefined : first;
  useEffect(() => () => queue.clear(), [queue]);
  return (
    <LiveRegion text={message?.text} style={styles.layer}>
      {message && <FadingMessage key={message.id} message={message} onGone={() => queue.remove(message)} />}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  room: { flex: 1, pointerEvents: 'box-none' },
});
