import { screen } from '@testing-library/react';
import { JsonFormManager } from 'dynamic_forms';
import { BehaviorSubject } from 'rxjs';
import type { ServiceLocator } from 'sarvo_core';
import { IValidationErrorsRepository } from 'sarvo_dynamic_forms/workflow';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { ContactData, ContactReferenceV2 } from '../../domain/profile/contactReferenceV2.ts';
import { contactReferenceV2 } from '../profile/contactReferenceV2.tsx';

test('the summary shows a contact who was replaced in a complete list', async () => {
  const forms = new JsonFormManager(recordingLogger());
  const contact = {
    '@name': 'contactData',
    id: 'contact',
    isRequired: true,
    contactType: 'FRIEND',
    firstName: 'Trần',
    lastName: 'Mỹ',
    phone: '0912345678',
  };
  const list = { '@name': 'contactReferenceV2', id: 'list', isCompleted: true, contacts: [contact] };
  forms.init(JSON.stringify(list), [ContactData, ContactReferenceV2]);
  const { View } = contactReferenceV2.element;
  const navigator = await openScreen(<View element={forms.form as never} dispatch={() => {}} />, {
    register: (locator: ServiceLocator) => {
      locator.registerSingleton(ICurrentUserRepository, {
        getCurrentUser: async () => undefined,
      } as Partial<ICurrentUserRepository> as ICurrentUserRepository);
      locator.registerSingleton(IValidationErrorsRepository, {
        stream: new BehaviorSubject({}),
      } as Partial<IValidationErrorsRepository> as IValidationErrorsRepository);
    },
  });
  vi.spyOn(navigator, 'pushTyped').mockImplementation(async () => {
    forms.changeValue({ elementId: 'contact', propertyName: 'firstName', value: 'Lê' });
    return 'saved';
  });

  expect(screen.getByText('Trần Mỹ')).toBeTruthy();
  await tap(screen.getByTestId('__contactReferenceButtonKeyV2__'));
  expect(screen.getByText('Lê Mỹ')).toBeTruthy();
});
