/*
 * Lays out a screen with a title bar, a mascot, a heading, one input field and a continue button
 * in a sticky footer. It keeps no state: the field and the help under it arrive as ready elements,
 * the wording arrives in texts, and a press goes straight to the caller's onContinue. Only the
 * button's label is looked up here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { MascotSmile } from '../widgets/Mascot.tsx';

export interface IdentifierTexts {
  readonly title: string;
  readonly heading: string;
  readonly subtitle?: string;
}

interface IdentifierViewProps {
  readonly testID: string;
  readonly texts: IdentifierTexts;
  /** In place of the smiling one. */
  readonly mascot?: ReactNode;
  /**
   * Comes as an element, so the layout needs to know neither what is typed nor how it is checked.
   */
  readonly field: ReactNode;
  /** Stands under the field. */
  readonly help?: ReactNode;
  readonly buttonTestID: string;
  readonly isLoading: boolean;
  /** None while the customer can't be found by what they typed. */
  readonly onContinue: (() => void) | undefined;
}

/** The first step of a way back into an account: whose is it? */
export function IdentifierView({ texts, field, help, isLoading, onContinue, ...props }: IdentifierViewProps) {
  const { continueString } = useL10n(L10nTiroAuth);
  // The mascot falls back only on null or undefined. Help is wrapped only when there is some, so
  // no empty row is left under the field.
  return (
    <SarvoScaffold
      testID={props.testID}
      appBar={<SarvoAppBar title={texts.title} />}
      body={
        <StickyFooterShadow
          content={
            <View role="form" style={styles.content}>
              {props.mascot ?? <MascotSmile />}
              <MainHeading title={texts.heading} subtitle={texts.subtitle} centerAlign />
              {field}
              {help && <View style={styles.help}>{help}</View>}
            </View>
          }
          footer={
            <FooterButton
              text={continueString}
              testID={props.buttonTestID}
              isLoading={isLoading}
              onPressed={onContinue}
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: spacing.l }, help: { alignItems: 'center' } });
