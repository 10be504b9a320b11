/*
 * Draws a general step from the title, text and components of its element, with a button in the
 * footer that submits it. Without components the page turns into an announcement with a picture
 * and a large heading; with them, the title stands in the app bar alone.
 */
import { FormElementEvent } from 'dynamic_forms';
import { type ElementProps, FormElementView } from 'dynamic_forms/rendering';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, SarvoText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { GeneralForm } from '../../domain/elements/journeyElements.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { drawn } from './pictures.ts';

/**
 * Carries nothing of the element, so it can be created once and dispatched on each press.
 */
const submission = FormElementEvent.continue({ onlyChangedValues: true, stayLoaded: false });

/**
 * Components are keyed by their id, so they keep their state if the order changes; one without an
 * id is tied to its position in the list.
 */
export function GeneralFormView({ element, dispatch }: ElementProps<GeneralForm>) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // No components and a text give picture, heading and text; two components and no text give just
  // those two.
  const { title, text, components } = element;
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={title} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              {components.length === 0 && (
                <View style={styles.news}>
                  {drawn('news', 136)}
                  <MainHeading title={title} centerAlign />
                </View>
              )}
              {text !== undefined && <SarvoText.body1 textAlign="center">{text}</SarvoText.body1>}
              {components.map((component, index) => (
                <FormElementView key={component.id ?? index} element={component} />
              ))}
            </View>
          }
          footer={
            <FooterButton
              testID="__generalFormContinueButton__"
              text={l10n.continueWord.toUpperCase()}
              onPressed={() => dispatch(submission)}
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.m, gap: spacing.m },
  news: { alignItems: 'center', paddingTop: spacing.xl },
});
