/*
 * Renders real form definitions through the workflow renderers and checks what the customer sees
 * and what the form is told. open() parses a step, shows it and returns a list in which form
 * events and calls to toMainScreen are noted together, so that tests can check their order as well
 * as their content.
 */
import { screen } from '@testing-library/react';
import type { FormElementEvent } from 'dynamic_forms';
import { FormRenderer } from 'dynamic_forms/rendering';
import { NEVER } from 'rxjs';
import { Messages } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { MessageLayer } from 'sarvo_ui';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import {
  DynamicForm,
  ErrorMessage,
  JourneyError,
  MultiWorkFlowForm,
  MultiWorkflowFormManager,
  StepForm,
} from '../forms.ts';
import { workflowRenderers } from '../rendering.tsx';

// The tests look for buttons and messages by their English wording.
beforeAll(() => Messages.setLocale('en_VN'));

/** Shows a step as a journey does that waits for nobody. */
async function open(step: object, hasDetails = false) {
  // A warning from the manager fails the test, so a definition it complains about cannot go
  // unnoticed.
  const manager = new MultiWorkflowFormManager({ w: (message) => expect.unreachable(message) });
  // The step is spread last, so it can replace the name: the first test passes a whole
  // 'dynamicForm' this way.
  const definition = JSON.stringify({ '@name': 'stepForm', id: 'step', ...step });
  manager.init(definition, [DynamicForm, ErrorMessage, JourneyError, MultiWorkFlowForm, StepForm]);
  const told: unknown[] = [];
  const dispatch = (event: FormElementEvent) => {
    told.push(event.case === 'changeValue' ? `${event.elementId}.${event.propertyName}` : event.case);
    // Value changes really reach the form, as clearing an error needs. Other events are only
    // noted.
    if (event.case === 'changeValue') manager.changeValue(event);
  };
  const form = (
    <FormRenderer
      form={manager.form as StepForm}
      renderers={workflowRenderers}
      dispatch={dispatch}
      fallback={() => null}
    />
  );
  const navigator = await openScreen(
    <>
      {form}
      <MessageLayer />
    </>,
    {
      register: (locator) =>
        locator.registerSingleton(IFeatureFlagRepository, {
          // The flag has one fixed value for the whole test, and a stream that never emits.
          isEnabledCached: () => hasDetails,
          changes: NEVER,
        } as Partial<IFeatureFlagRepository> as IFeatureFlagRepository),
    },
  );
  // Notes the options in place of leaving, so the page under test stays where it is.
  vi.spyOn(navigator, 'toMainScreen').mockImplementation(async (options) => void told.push(options));
  return told;
}

const error = (id: string, type: string) => ({ '@name': 'errorMessage', id, type, text: 'E17' });

test('the current step and its page are shown also where the back-end hides them, its dialogs are not', async () => {
  const hidden = { '@name': 'error', isVisible: false };
  const dialog = { ...hidden, id: 'dialog', errorType: 'vastroBundle' };
  const step = { '@name': 'stepForm', id: 'first', isVisible: false, child: { ...hidden, id: 'end' } };
  const form = {
    '@name': 'multiWorkFlowForm',
    id: 'form',
    isVisible: false,
    stepForms: [{ ...step, dialogs: [dialog] }],
  };
  await open({ '@name': 'dynamicForm', isVisible: false, form });
  // The page and the dialog would each bring a button. Exactly one means that the hidden page is
  // shown and the hidden dialog is not.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('what is wrong with a step is told once', async () => {
  const told = await open({ errors: [error('none', 'noOffers'), error('wrong', 'validation')] }, true);
  expect(screen.queryByText('Validation error - E17')).not.toBeNull();
  // The 'noOffers' error is neither shown nor cleared, which is why 'none.type' is missing from
  // the list.
  expect(told).toEqual(['wrong.type']);
});

// The last column holds what follows 'continue': nothing for ends without a tab, otherwise the
// arguments for the main screen.
test.each([
  ['rejection', 'Go to homepage', []],
  ['vastroBundle', 'Continue', []],
  ['manualDeduplication', 'Go to homepage', []],
  ['inactivity', 'View Special Offers', [{ arguments: { tab: 'loans' } }]],
  ['signingDisabled', 'Go to homepage', [{ arguments: { tab: 'home' } }]],
])(
  'the back-end closes a journey that ended in %s before the customer leaves it',
  async (errorType, button, left) => {
    const told = await open({ child: { '@name': 'error', id: 'end', errorType } });
    await tap(screen.getByRole('button', { name: button }));
    expect(told).toEqual(['end.terminate', 'continue', ...left]);
  },
);
