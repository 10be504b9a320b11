/*
 * Puts up a spinner that Back and taps cannot close, and hands the caller the function that takes
 * it away.
 */
import { View } from 'react-native';
import type { SarvoNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius } from '../../themes/layout.ts';
import { SarvoProgressIndicator } from '../progress/SarvoProgressIndicator.tsx';
import { ModalPage } from './ModalPage.tsx';

/** Keeps the customer from doing anything else while something is saved, until the caller closes it. */
export function dialogWithProgressIndicator(navigator: SarvoNavigator): () => void {
  void navigator.showDialog(() => <ProgressPage />);
  // Read right after `showDialog`, while the new dialog is still on top. The returned function
  // pops this very entry, so dialogs opened later stay, and calling it twice does no further harm
  // to the stack.
  const entry = navigator.stack.top;
  return () => {
    if (entry) navigator.stack.pop(entry);
  };
}

function ProgressPage() {
  const { white } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  const box = {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white,
    borderRadius: radius.m,
  } as const;
  return (
    <ModalPage isDismissible={false} label={l10n.loading}>
      <View style={box}>
        <SarvoProgressIndicator />
      </View>
    </ModalPage>
  );
}
