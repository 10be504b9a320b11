import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useColorTheme } from 'sarvo_ui';
import { GenericError } from '../errors/GenericError.tsx';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

interface PageErrorProps {
  readonly view: { readonly current: { reload(): void } | null };
  /** Names the screen in analytics. */
  readonly screenName: string;
}

/** Covers a web view whose page does not load. Its own words would be those of the phone's system. */
export function PageError({ view, screenName }: PageErrorProps) {
  const { white } = useColorTheme();
  const { tryAgain } = useL10n(L10nSarvoUiComponents);
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: white }]}>
      <GenericError
        screenName={screenName}
        primaryButtonText={tryAgain}
        onPrimaryButtonPressed={() => view.current?.reload()}
      />
    </View>
  );
}
