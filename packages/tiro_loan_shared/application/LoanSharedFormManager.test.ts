// @vitest-environment node
import { dateTimeAs, element, optional, settable, text } from 'dynamic_forms';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { type GlobalTrackingProperties, type Logger, parseDateTime } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { stepWith } from '../testing/index.ts';
import { LoanSharedFormManager } from './LoanSharedFormManager.ts';

/**
 * Only settable properties can turn up among the values to save, so `hint` is not one of them. The
 * date pattern of `birthday` is also the form in which it is sent.
 */
class OfferMenu extends element('offerMenu', {
  name: settable(text),
  birthday: settable(optional(dateTimeAs('dd/MM/yyyy'))),
  hint: text,
}) {}

function load(properties: object = {}) {
  const trackingProperties: GlobalTrackingProperties = { currentScreen: 'home' };
  const logger = { e: vi.fn(), w: vi.fn() } as Partial<Logger> as Logger;
  const types = [MultiWorkFlowForm, StepForm, OfferMenu];
  const forms = new LoanSharedFormManager({ types, logger, trackingProperties });
  // Loading confirms the values it finds, which is why the first list of changes in the tests is
  // empty.
  forms.initWithContent(
    stepWith({ '@name': 'offerMenu', id: 'menu', name: 'Lan', ...properties }).dynamicForm,
  );
  const change = (propertyName: string, value: unknown) =>
    forms.changeValue({ elementId: 'menu', propertyName, value });
  const changed = () => forms.getPropertiesForSave(true).map(({ property, value }) => [property, value]);
  return { forms, trackingProperties, change, changed };
}

test('only what the back-end does not have is sent, as it reads it', () => {
  const { forms, change, changed } = load();
  expect(changed()).toEqual([]);
  change('name', 'Mai');
  change('birthday', parseDateTime('1995-03-09'));
  // Values go out as the element's text, not as objects: 9 March 1995 becomes 09/03/1995.
  expect(changed()).toEqual([
    ['name', 'Mai'],
    ['birthday', '09/03/1995'],
  ]);
  // Back at the confirmed value, the name drops out of the list without any save.
  change('name', 'Lan');
  expect(changed()).toEqual([['birthday', '09/03/1995']]);
  // The text "null" is reported as undefined, while an empty text stays one. In the second round
  // undefined is already confirmed, so the empty text still counts as a change.
  for (const [name, expected] of [
    ['null', undefined],
    // Nothing and an empty text are two things.
    ['', ''],
  ]) {
    change('name', name);
    expect(changed()[0]).toEqual(['name', expected]);
    // The first round confirms the birthday too, as the whole list is handed over.
    forms.confirmSuccessUpdate(forms.getPropertiesForSave(true));
    expect(changed()).toEqual([]);
  }
});

test('analytics know each step by its own name; a form that can not be read changes nothing', () => {
  const { forms, trackingProperties } = load();
  const { form } = forms;
  const screens = { currentScreen: 'loan_origination_offer_menu', previousScreen: 'home' };
  expect(trackingProperties).toEqual(screens);
  // Reading fails before content, confirmed values or screen names are touched. Had the screen
  // been named again, `previousScreen` would no longer be "home".
  expect(forms.initWithContent('{"@name": "unheardOf"}')).toBe(false);
  expect(forms.form).toBe(form);
  expect(trackingProperties).toEqual(screens);
});
