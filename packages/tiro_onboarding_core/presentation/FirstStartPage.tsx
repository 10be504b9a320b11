import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from 'sarvo_ui';
import { SarvoScaffold } from 'sarvo_ui_components';

interface FirstStartPageProps {
  readonly children: ReactNode;
  /** Stands at the bottom, above the button. */
  readonly note?: ReactNode;
  readonly buttonText: string;
  /** None while there is nothing to go on with. */
  readonly onContinue: (() => void) | undefined;
  readonly testID: string;
}

/** Fills the screen, and scrolls where that is too short. */
export function FirstStartPage({ children, note, buttonText, onContinue, testID }: FirstStartPageProps) {
  return (
    <SarvoScaffold
      testID={testID}
      body={
        <ScrollView contentContainerStyle={styles.column}>
          {children}
          <View style={styles.footer}>
            {note}
            <FooterButton testID="__chooseLanguageConfirmButton__" text={buttonText} onPressed={onContinue} />
          </View>
        </ScrollView>
      }
    />
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1 },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
});
