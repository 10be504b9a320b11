/*
 * Lays out a page of the first start: the content, a note beneath it and a footer with one button.
 * Both language views use it and pass no onContinue until a locale is selected.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from 'sarvo_ui';
import { SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';

interface FirstStartPageProps {
  readonly children: ReactNode;
  /** Stands at the bottom, above the button. */
  readonly note?: ReactNode;
  readonly buttonText: string;
  /** None while there is nothing to go on with. */
  readonly onContinue: (() => void) | undefined;
  readonly testID: string;
}

export function FirstStartPage({ children, note, buttonText, onContinue, testID }: FirstStartPageProps) {
  return (
    <SarvoScaffold
      testID={testID}
      body={
        <StickyFooterShadow
          content={
            <>
              {children}
              <View style={styles.note}>{note}</View>
            </>
          }
          footer={
            <FooterButton testID="__chooseLanguageConfirmButton__" text={buttonText} onPressed={onContinue} />
          }
        />
      }
    />
  );
}

/**
 * flexGrow takes up the height left under the children, and flex-end sets the note at the lower
 * edge of it.
 */
const styles = StyleSheet.create({ note: { flexGrow: 1, justifyContent: 'flex-end' } });
