/*
 * Checks that a summary is drawn again after changes to elements nested inside its own. It renders
 * the real part over a real form, and replaces the navigation by a stub that edits the form the
 * way a screen could. The names on the page are compared before and after the tap.
 */
import { screen } from '@testing-library/react';
import { JsonFormManager } from 'dynamic_forms';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CodeListItem, JourneyFrame, LocalizedText } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { expect, test, vi } from 'vitest';
import { ContactData, ContactReferenceV2 } from '../../domain/profile/contactReferenceV2.ts';
import { contactReferenceV2 } from '../profile/contactReferenceV2.tsx';

test('the summary shows a contact who was replaced in a complete list, and no longer the one before', async () => {
  const forms = new JsonFormManager(recordingLogger());
  const friend = (id: string, lastName: string, phone: string) => ({
    '@name': 'contactData',
    id,
    isRequired: true,
    contactType: 'FRIEND',
    firstName: 'Trần',
    lastName,
    phone,
  });
  const relationship = (code: string) => ({
    '@name': 'codeListItem',
    code,
    text: { '@name': 'localizedText', defaultText: code },
  });
  // Completed from the start, because `StepPart` gives no rows for an element that isn't. It also
  // stays completed, so the list's own flag gives no hint of the change.
  const list = {
    '@name': 'contactReferenceV2',
    id: 'list',
    isCompleted: true,
    relationships: [relationship('FRIEND'), relationship('MOTHER')],
    contacts: [friend('first', 'Mỹ', '0912345678'), friend('second', 'An', '0912345679')],
  };
  forms.init(JSON.stringify(list), [CodeListItem, ContactData, ContactReferenceV2, LocalizedText]);
  const { View } = contactReferenceV2.element;
  // Dispatched events go nowhere: the changes of this test are made directly on the form.
  const part = <View element={forms.form as never} dispatch={() => {}} />;
  const navigator = await openScreen(<JourneyFrame journey={testJourney()}>{part}</JourneyFrame>, {
    register: (locator: ServiceLocator) => {
      locator.registerSingleton(ICurrentUserRepository, {
        getCurrentUser: async () => undefined,
      } as Partial<ICurrentUserRepository> as ICurrentUserRepository);
    },
  });
  // No screen opens. The stub changes only the contact `first`, not the list around it, and then
  // resolves, so that `StepPart` continues behind its `await`.
  vi.spyOn(navigator, 'pushTyped').mockImplementation(async () => {
    forms.changeValue({ elementId: 'first', propertyName: 'firstName', value: 'Lê' });
    forms.changeValue({ elementId: 'first', propertyName: 'contactType', value: 'MOTHER' });
    return 'saved';
  });

  // Matches either first name, so a stale name would turn up here as well as a new one. The result
  // keeps the order of the page.
  const names = () => screen.getAllByText(/^(Trần|Lê) /).map(({ textContent }) => textContent);
  expect(names()).toEqual(['Trần Mỹ', 'Trần An']);
  await tap(screen.getByTestId('__contactReferenceButtonKeyV2__'));
  // Only the first name was replaced, so `Mỹ` remains, and the second contact is untouched.
  expect(names()).toEqual(['Lê Mỹ', 'Trần An']);
});
