import { screen } from '@testing-library/react';
import { JsonFormManager } from 'dynamic_forms';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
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
  const part = <View element={forms.form as never} dispatch={() => {}} />;
  const navigator = await openScreen(<JourneyFrame journey={testJourney()}>{part}</JourneyFrame>, {
    register: (locator: ServiceLocator) => {
      locator.registerSingleton(ICurrentUserRepository, {
        getCurrentUser: async () => undefined,
      } as Partial<ICurrentUserRepository> as ICurrentUserRepository);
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
