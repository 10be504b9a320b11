/*
 * Opens the real screens of several steps over a test journey and uses them as a customer would,
 * to check which message appears and when. `open` builds the form, the services and the navigator
 * anew for each case. Typing and leaving a field are separate helpers, because some messages must
 * wait until the field is left. The last tests look at unsaved input and at the events that were
 * sent.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ElementClass } from 'dynamic_forms';
import type { ServiceLocator } from 'sarvo_core';
import { EventTrackingService, ICurrentUserRepository, PhoneNumberConfig } from 'sarvo_shared_core';
import { recordingEvents } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { vietnam } from 'tiro_config';
import { CodeListItem, type CompletedElement, LocalizedText } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { expect, test } from 'vitest';
import { ContactData } from '../../domain/profile/contactReferenceV2.ts';
import { incomeInformation } from '../income/incomeInformation.tsx';
import { contactReference } from '../profile/contactReference.tsx';
import { contactReferenceV2 } from '../profile/contactReferenceV2.tsx';
import { housing } from '../profile/housing.tsx';
import { maritalStatus } from '../profile/maritalStatus.tsx';
import { securityQuestion } from '../profile/securityQuestion.tsx';
import type { LoanStepParts } from './loanStep.tsx';

/** The screen of a part that the form has with these properties. */
async function open({ element: { Type }, Screen }: LoanStepParts, properties: object) {
  // The key names the element in the form's data, and the class itself is among the types, so that
  // the form can make an element of it.
  const { typeKey } = Type as ElementClass;
  const journey = testJourney({
    types: [Type as ElementClass, CodeListItem, ContactData, LocalizedText],
    child: { '@name': typeKey, id: 'part', ...properties },
  });
  // Finds the child by the id given above. The properties are spread after that id, so a test must
  // not pass an `id` of its own.
  const element = journey.forms.formElementMap.get('part') as CompletedElement;
  const { events, sent } = recordingEvents();
  const navigator = await openScreen(<Screen journey={journey} element={element} errors={{}} />, {
    isSecond: true,
    register: (locator: ServiceLocator) => {
      // Replaces the tracking by a recorder, whose events the tests read from `sent`.
      locator.registerSingleton(EventTrackingService, events);
      locator.registerSingleton(PhoneNumberConfig, vietnam.shared.phoneNumberConfig);
      locator.registerSingleton(ICurrentUserRepository, {
        getCurrentUser: async () => undefined,
      } as Partial<ICurrentUserRepository> as ICurrentUserRepository);
    },
  });
  return { navigator, sent };
}

/**
 * The index picks among fields with the same label, such as the phones of two contacts. It has to
 * exist, as the cast would hide an `undefined`.
 */
const field = (label: string, index = 0) => screen.getAllByLabelText(label)[index] as HTMLElement;
/**
 * Focuses and changes but doesn't blur, so the field counts as being typed in until `leave` is
 * called.
 */
const enter = (input: HTMLElement, value: string) =>
  act(async () => {
    fireEvent.focus(input);
    fireEvent.change(input, { target: { value } });
  });
const leave = (input: HTMLElement) => act(async () => void fireEvent.blur(input));
const isSaid = (text: string) => screen.queryAllByText(text).length > 0;

test('whoever enters too many dependents reads how many there can be', async () => {
  await open(maritalStatus, { selectedMaritalStatus: 'single' });
  await enter(field('Số người phụ thuộc'), '60');
  // 60 is above the limit of 50, and the message is there although the field was never left.
  expect(isSaid('Tối đa 50 người')).toBe(true);
});

test('an answer is too short without the blank that phones add, and when it is deleted again', async () => {
  await open(securityQuestion, { questionSelected: 'food' });
  const tooShort = 'Độ dài câu trả lời tối thiểu 4 ký tự, tối đa 250 ký tự';
  // The untouched field is empty as well, yet nothing is said about it.
  expect(isSaid(tooShort)).toBe(false);
  // `Lan ` has four characters but only three without the blank, and `Lanh` has four. The empty
  // answer comes last, so that it is a deletion and not an untouched field.
  for (const [answer, isTooShort] of [
    ['Lan ', true],
    ['Lanh', false],
    ['', true],
  ] as const) {
    await enter(field('Trả lời'), answer);
    expect(isSaid(tooShort)).toBe(isTooShort);
  }
});

test('an income is missing until it is entered, and wanted as an amount once it was deleted', async () => {
  await open(incomeInformation, { selectedOccupation: 'retired' });
  const income = field('Thu nhập sau thuế');
  // Focus and blur without typing: the field was passed, but nothing was ever entered.
  await act(async () => void fireEvent.focus(income));
  await leave(income);
  expect(isSaid('Trường bắt buộc')).toBe(true);
  // The 9 makes the empty value after it a deletion, which has a different message from a field
  // that was passed over.
  await enter(income, '9');
  await enter(income, '');
  await leave(income);
  expect(isSaid('Nhập số tiền')).toBe(true);
});

test('whoever chooses a job title has passed the company name above it', async () => {
  const text = { '@name': 'localizedText', defaultText: 'Kỹ sư' };
  const professions = [{ '@name': 'codeListItem', code: 'ENG', text }];
  await open(incomeInformation, { selectedOccupation: 'employed', professions });
  // Nothing is marked at opening, though no company name was given.
  expect(isSaid('Trường bắt buộc')).toBe(false);
  await tap(screen.getByTestId('__professionInput__'));
  await tap(await screen.findByRole('radio', { name: 'Kỹ sư' }));
  // Exactly one field is marked: the company name that was skipped, and not the job title just
  // chosen.
  expect(screen.getAllByText('Trường bắt buộc')).toHaveLength(1);
});

test('a company name that was deleted again is missing, and not wrong', async () => {
  // The name is there from the start, so clearing it is already a deletion.
  await open(incomeInformation, { selectedOccupation: 'employed', companyName: 'ABC' });
  const company = field('Tên công ty');
  await enter(company, '');
  await leave(company);
  expect(isSaid('Trường bắt buộc')).toBe(true);
});

test('of two equal phones, the one entered last is marked, also once a name has changed', async () => {
  // The first phone is part of the form and the second is missing, so the next entry makes the
  // second one the later of two equals.
  await open(contactReference, { primaryContact: '0912345678', secondaryName: 'Lê An' });
  const phones = () => [0, 1].map((index) => field('Số điện thoại', index).getAttribute('aria-invalid'));
  await enter(field('Số điện thoại', 1), '0912345678');
  expect(phones()).toEqual(['false', 'true']);
  // A change elsewhere has the rules look at all values again, and the mark must not jump to the
  // first phone.
  await enter(field('Họ tên', 0), 'Trần Thị Mỹ');
  expect(phones()).toEqual(['false', 'true']);
});

// Both ways of asking for contacts have to behave alike. The list is given one contact, whose name
// the test can enter.
test.each([
  ['one of two people', contactReference, {}],
  [
    'one of a list',
    contactReferenceV2,
    { contacts: [{ '@name': 'contactData', id: 'c', isRequired: true }] },
  ],
])(
  'the name of %s is found wrong when the customer leaves it, and right as soon as it is typed',
  async (_, part, properties) => {
    await open(part, properties);
    const name = field('Họ tên');
    // `Mỹ` is a single word, while `Mỹ 2` has two parts but contains a digit, so each gets its own
    // message.
    for (const [wrong, text] of [
      ['Mỹ', 'Nhập cả họ và tên'],
      ['Mỹ 2', 'Họ tên không hợp lệ'],
    ] as const) {
      await enter(name, wrong);
      expect(isSaid(text)).toBe(false);
      await leave(name);
      expect(isSaid(text)).toBe(true);
      // Typed without leaving the field: the message has to go at once, not at the next blur.
      await enter(name, 'Trần Mỹ');
      expect(isSaid(text)).toBe(false);
      // Leaves the corrected name, so the second round starts on a field that was already left,
      // and typing there must be silent again.
      await leave(name);
    }
  },
);

test.each([
  ['an income', incomeInformation, 'Thu nhập sau thuế'],
  ['a phone', contactReference, 'Số điện thoại'],
])('whoever deletes %s again has nothing to lose by turning back', async (_, part, label) => {
  const { navigator } = await open(part, {});
  // The 9 counts as input, and the empty text after it must take that back.
  for (const text of ['9', '']) {
    await enter(field(label), text);
    expect(navigator.stack.hasInput).toBe(text !== '');
  }
});

test('analytics hear that somebody turned back only from who did', async () => {
  for (const isBack of [true, false]) {
    const { navigator, sent } = await open(housing, {});
    const { top } = navigator.stack;
    await act(async () => {
      // Asking `mayLeave` stands for the customer turning back, while the other round takes the
      // screen off the stack directly. Only the first may send the event.
      if (isBack) top?.mayLeave();
      else if (top) navigator.stack.pop(top);
    });
    // Searches the whole event as text, so it doesn't matter which property carries the name.
    expect(sent.some((event) => JSON.stringify(event).includes('back_button'))).toBe(isBack);
  }
});
