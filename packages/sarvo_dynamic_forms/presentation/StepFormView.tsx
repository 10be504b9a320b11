/*
 * Lays out one step of a workflow: its child fills the page and its dialogs lie over it. Two
 * effects run beside the drawing. One tracks the screen when the tracking key changes, the other
 * turns the step's errors into toasts and then clears them through dispatch.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import { type ElementProps, FormElementView, useElementChanges } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFeatureFlag } from 'sarvo_shared_core';
import { showSarvoToast } from 'sarvo_ui';
import type { StepForm } from '../domain/elements/StepForm.ts';
import { L10nSarvoDynamicForms } from '../l10n/L10nSarvoDynamicForms.ts';

/** A step's page, with the dialogs that the back-end shows above it. */
export function StepFormView(props: ElementProps<StepForm>) {
  const { child, dialogs, trackingKey } = props.element;
  useErrorMessages(props);
  // An effect event sees the latest props without being a dependency, so a new dispatch function
  // does not track the screen again.
  const trackScreen = useEffectEvent(() => props.dispatch(FormElementEvent.trackScreen()));
  useEffect(() => {
    if (trackingKey) trackScreen();
  }, [trackingKey]);
  return (
    <View style={styles.page}>
      {child && <FormElementView element={child} isPage />}
      {dialogs.map((dialog, index) => (
        <View key={dialog.id ?? index} style={styles.dialog}>
          <FormElementView element={dialog} />
        </View>
      ))}
    </View>
  );
}

/** Each message is shown once. That there are no offers is told by a page of its own. */
function useErrorMessages({ element, dispatch }: ElementProps<StepForm>): void {
  const hasDetails = useFeatureFlag('us_44597_show_error_message');
  useElementChanges(element.errors);
  // Clearing an error's type, as show does, is what takes it out of this list.
  const errors = element.errors.filter(({ type }) => type !== undefined && type !== 'noOffers');
  const show = useEffectEvent(() => {
    const { validationError, defaultError } = L10nSarvoDynamicForms;
    for (const error of errors) {
      const message = error.type === 'validation' ? validationError : defaultError;
      showSarvoToast({
        isSuccess: false,
        message: hasDetails && error.text ? `${message} - ${error.text}` : message,
      });
      // Marks the error as told. If its type stayed, the message would appear again when the page
      // is next mounted.
      dispatch(FormElementEvent.changeValue(changeOf(error, 'type', undefined)));
    }
  });
  // The array is new on each render and would start the effect every time, so a string stands in
  // for it: errors 'a' and 'b' give "a;b;". With none left it is empty and nothing is shown; an id
  // that returns after that is shown anew.
  const ids = errors.map(({ id }) => `${id};`).join('');
  useEffect(() => {
    if (ids) show();
  }, [ids]);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  dialog: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
