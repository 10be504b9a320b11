/*
 * Tests the identity card view inside a journey, with a real form and stubbed services. `openCard`
 * builds the form, renders the view and gives back the navigator and the recorded changes.
 * Dispatched changes are only recorded and do not reach the form, so a test that needs a changed
 * form calls `forms.changeValue` itself. Several tests replace `pushTyped` to look at the
 * arguments for the next screen without opening it.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { JsonFormManager } from 'dynamic_forms';
import { IPermissionsService } from 'kub_platform';
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import type { WorkflowValidationErrorResponse } from 'sarvo_dynamic_forms/workflow';
import { ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { recordingLogger, testFlags } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { type DocValidateResponse, KubBiometricApi } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { KubVariableApi } from 'selfcareapi/biometricVariables';
import { expect, test, vi } from 'vitest';
import { Address } from '../../domain/elements/Address.ts';
import { CodeValue } from '../../domain/elements/CodeValue.ts';
import { Image } from '../../domain/elements/Image.ts';
import { IdCard } from '../../domain/idCard/IdCard.ts';
import { testJourney } from '../../testing/index.ts';
import { JourneyFrame } from '../JourneyFrame.tsx';
import type { IdCardArguments } from '../LoanSharedScreens.ts';
import { IdCardView } from './IdCardView.tsx';

/**
 * Shared by the tests, but `openCard` fills it anew each time, so nothing is carried over from the
 * test before.
 */
const forms = new JsonFormManager(recordingLogger());

const picture = { '@name': 'image', id: 'picture', imageId: 'image-1' };

/**
 * The defaults give a completed card with a picture and no refusal. `getValidateIdCard` plays the
 * back-end's verdict on the age of the pictures.
 */
async function openCard(
  getValidateIdCard: () => Promise<DocValidateResponse>,
  image: typeof picture | null = picture,
  refusal: WorkflowValidationErrorResponse = {},
) {
  const definition = {
    '@name': 'idCard',
    id: 'card',
    isCompleted: true,
    image,
    residentialAddress: {
      '@name': 'address',
      id: 'home',
      ward: { '@name': 'codeValue', id: 'ward', code: '1', value: 'Phường Bến Nghé' },
    },
  };
  forms.init(JSON.stringify(definition), [IdCard, Image, Address, CodeValue]);
  const dispatch = vi.fn();
  // Gives the part back as it is. A member that was not listed is undefined, so calling it fails
  // the test.
  const stub = <T,>(part: Partial<T> = {}) => part as T;
  const journey = testJourney();
  // Has to come before rendering, so that the refusal is there when the view first appears.
  journey.validationErrors.addToStream(refusal);
  const card = <IdCardView element={forms.form as IdCard} dispatch={dispatch} />;
  const navigator = await openScreen(<JourneyFrame journey={journey}>{card}</JourneyFrame>, {
    register: (locator: ServiceLocator) => {
      locator.registerSingleton(
        IPermissionsService,
        stub<IPermissionsService>({ getStatus: async () => 'granted' }),
      );
      locator.registerSingleton(KubStorageProvider, new ReactiveInMemoryStorageProvider(recordingLogger()));
      locator.registerSingleton(KubBiometricApi, stub<KubBiometricApi>({ getValidateIdCard }));
      locator.registerSingleton(BiometricApi, stub<BiometricApi>());
      locator.registerSingleton(KubVariableApi, stub<KubVariableApi>());
      locator.registerSingleton(
        IFeatureFlagRepository,
        testFlags({ us_46952_3d_id_exgclient: undefined }).repository,
      );
      locator.registerSingleton(
        ICurrentUserRepository,
        stub<ICurrentUserRepository>({ isInsider: async () => false }),
      );
    },
  });
  // The list of calls is live: changes dispatched after this return turn up in it, too.
  return { navigator, changes: dispatch.mock.calls };
}

/**
 * Takes the arguments of the latest push. The spy has to be in place before the tap that opens the
 * screen.
 */
function openedWith(push: { readonly mock: { readonly calls: readonly (readonly unknown[])[] } }) {
  const [, options] = push.mock.calls.at(-1) ?? [];
  return (options as { readonly arguments: IdCardArguments }).arguments;
}

test('a card whose pictures are too old by now has to be photographed again', async () => {
  const { changes, navigator } = await openCard(async () => ({ valid: false }));
  // The card is reopened by the check on opening, before anything is tapped.
  expect(changes).toMatchObject([[{ propertyName: 'isCompleted', value: false }]]);
  const push = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByTestId('__idCardAppFormEditButton__'));
  const { isOutdated, element } = openedWith(push);
  expect(await isOutdated()).toBe(true);
  // The back-end is told which ones the new pictures replace.
  expect(element.image.imageId).toBe('image-1');
});

// The view waits 10,000 ms for the verdict. After 1,000 ms it still counts: the screen hears
// `true`, and saving leaves only the first reopening. After 11,000 ms the screen has already been
// told `false`, so the old pictures could be confirmed, and the card is reopened a second time on
// saving.
test.each([
  ['in time, are replaced, also under the same name', 1000, true, []],
  ['too late, are confirmed in vain', 11_000, false, [{ propertyName: 'isCompleted', value: false }]],
])('pictures that turn out to be too old %s', async (_, delay, expected, reopened) => {
  // The fake clock also moves along with the real one, so that whatever waits on timers while
  // rendering does not hang.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const answer = Promise.withResolvers<DocValidateResponse>();
  const { changes, navigator } = await openCard(() => answer.promise);
  // Keeps the pushed screen open until the test says that it was saved.
  const closed = Promise.withResolvers<'saved'>();
  const push = vi.spyOn(navigator, 'pushTyped').mockReturnValue(closed.promise);
  await tap(screen.getByTestId('__idCardAppFormEditButton__'));
  const isOutdated = openedWith(push).isOutdated();
  await vi.advanceTimersByTimeAsync(delay);
  answer.resolve({ valid: false });
  expect(await isOutdated).toBe(expected);
  // The verdict has to have arrived before the screen closes, or the late case would find nothing
  // outdated on closing.
  await waitFor(() => expect(changes).toHaveLength(1));
  await act(async () => closed.resolve('saved'));
  vi.useRealTimers();
  // The first change is the reopening by the verdict itself; what follows it comes from closing
  // the screen.
  expect(changes.slice(1)).toMatchObject(reopened.map((change) => [change]));
});

// Only a clear `valid: false` reopens the card. A failed request says nothing about the pictures
// and must not cost the customer their card.
test.each([
  ['still good', async () => ({ valid: true })],
  ['not looked at, for want of a connection', () => Promise.reject(new Error('offline'))],
])('a card whose pictures are %s stays a part of the application', async (_, look) => {
  expect((await openCard(look)).changes).toEqual([]);
});

test('new pictures are not taken for the former ones, whose check takes long', async () => {
  const look = async () => {
    // The picture changes while the check is under way, so the verdict on `image-1` arrives when
    // the form already holds `image-2`.
    forms.changeValue({ elementId: 'picture', propertyName: 'imageId', value: 'image-2' });
    return { valid: false };
  };
  expect((await openCard(look)).changes).toEqual([]);
});

test('a corrected ward is shown at once', async () => {
  await openCard(async () => ({ valid: true }));
  screen.getByText('Phường Bến Nghé');
  // The ward is an element of its own within the address, so this change does not touch the card's
  // own properties. The view has to listen to the nested elements to show it.
  act(() => forms.changeValue({ elementId: 'ward', propertyName: 'value', value: 'Phường Đa Kao' }));
  screen.getByText('Phường Đa Kao');
});

// The number is that of the screens on the stack after the tap: 2 with the card screen on top, 1
// if nothing was opened.
test.each([
  ['opens', picture, 2],
  ['does not open where the form has no place for its pictures', null, 1],
])('the card %s', async (_, image, screens) => {
  const { navigator } = await openCard(async () => ({ valid: true }), image);
  await tap(screen.getByTestId('__idCardAppFormEditButton__'));
  expect(navigator.stack.entries).toHaveLength(screens);
});

test('whoever has to photograph their card once more learns why', async () => {
  const errorMessage = [{ languageCode: 'vn', text: 'Ảnh bị mờ' }];
  // `componentId` has to be the id of the card in the form, as the refusal is matched to its
  // element by it.
  const error = { componentId: 'card', componentPropertyName: 'imageId', errorMessage };
  await openCard(async () => ({ valid: true }), picture, { validationErrors: [error] });
  screen.getByText('Ảnh bị mờ');
});
