/*
 * Checks how the details read from an identity card are merged with what the lender knows,
 * corrected by the customer and handed on. `open` builds a cubit with fake services around one
 * sample card, and a test passes in only what differs. A look-up runs only for an existing
 * customer with a matching product, so the tests about it wait through `loaded`, while those about
 * confirming pass a journey that starts none and can act at once.
 */
import { err, ok, type Result } from 'neverthrow';
import { initMarketFormats } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';
import { vietnam } from 'tiro_config';
import { CodeValueModel, type IdCardFormModel, type IdCardResult } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';
import type { CustomerAddressInfoModel, CustomerNameInfoModel } from '../../domain/details/KnownPerson.ts';
import { CardDetailsCubit, type CardToCheck } from './CardDetailsCubit.ts';

initMarketFormats(vietnam.shared);

const place = (value: string) => new CodeValueModel(`code of ${value}`, value);
const home = {
  region: place('Hà Nội'),
  district: place('Ba Đình'),
  ward: place('Kim Mã'),
  streetName: 'Kim Mã',
  houseNumber: '1',
};
/**
 * The house number tells where an address came from: '1' was read from the card, '99' was given by
 * the customer, and '7' in `known` is the lender's.
 */
const office = { ...home, houseNumber: '99' };
const card: IdCardFormModel = {
  uploadedImageId: 'image',
  idNumber: '001090012345',
  fullName: 'Nguyễn Văn Am',
  gender: 'male',
  dateOfBirth: Temporal.PlainDate.from('1990-08-05'),
  issueDate: Temporal.PlainDate.from('2021-05-01'),
  firstAddress: home,
  secondAddress: home,
  isAddressSame: true,
};
/**
 * The spread leaves `houseNumber: '1'` in the address, so a result of '7' can only have come from
 * `house`.
 */
const known = {
  name: { lastName: 'Nguyễn', middleName: 'Văn', firstName: 'An' },
  address: { ...home, town: home.ward, street: home.streetName, house: '7' },
};

/**
 * Without arguments the product matches both `lookedUp` and `keepsName`, so the constructor starts
 * a look-up at once. A `journey` that is passed replaces the default one whole, not field by
 * field.
 */
function open({
  known: found = {},
  ...toCheck
}: Partial<CardToCheck> & {
  known?: { name?: CustomerNameInfoModel; address?: CustomerAddressInfoModel };
} = {}) {
  const finish = vi.fn<(result: IdCardResult) => void>();
  // The customer never tries again; otherwise `confirm` would call itself without end while the
  // update keeps failing.
  const tell = vi.fn(async () => false);
  const updateSubmission = vi.fn(async (): Promise<Result<void, BiometricsFailure>> => ok(undefined));
  const lost = err(BiometricsFailure.networkIssue());
  const cubit = new CardDetailsCubit(
    {
      card,
      journey: { flowInstanceId: 'flow', flowStage: 'BOD', isExistingUser: true, productType: 'ulo_clx' },
      isConfirmed: false,
      ...toCheck,
    },
    {
      repository: {
        // A record left out of `known` makes its request fail, which the cubit treats like a
        // lender that knows nothing.
        pifNameRequest: async () => (found.name ? ok({ data: found.name }) : lost),
        pifAddressRequest: async () => (found.address ? ok({ data: found.address }) : lost),
        updateSubmission,
      },
      tell,
      finish,
    },
  );
  return { cubit, finish, tell, updateSubmission };
}

/**
 * The constructor hands out no promise for its look-up, so the state is polled until it has ended.
 */
const loaded = (cubit: CardDetailsCubit) => vi.waitFor(() => expect(cubit.state.isLoading).toBe(false));

test('what the lender knows of a customer takes the place of what was read', async () => {
  const { cubit } = open({ known });
  await loaded(cubit);
  expect(cubit.state).toMatchObject({
    hasKnownName: true,
    card: { fullName: 'Nguyễn Văn An', isAddressSame: false, secondAddress: { houseNumber: '7' } },
  });
});

test.each([
  ['does not know', {}],
  ['has only an empty record of', { name: {}, address: { region: new CodeValueModel('', ''), street: '' } }],
])('what the lender %s stays as it was read, and can be corrected', async (_, found) => {
  const { cubit } = open({ known: found });
  await loaded(cubit);
  expect(cubit.state).toMatchObject({
    hasKnownName: false,
    card: { fullName: 'Nguyễn Văn Am', isAddressSame: true },
  });
});

test('a name that the lender knows only in part can be completed', async () => {
  const { cubit } = open({ known: { name: { lastName: '', middleName: '', firstName: 'An' } } });
  await loaded(cubit);
  // 'An' replaces the name but fails `cardRules.name`, so it isn't locked and the customer can add
  // the rest.
  expect(cubit.state).toMatchObject({ hasKnownName: false, card: { fullName: 'An' } });
});

test('an address that the customer has confirmed before is the latest', async () => {
  const saved = { ...card, isAddressSame: false, secondAddress: office };
  // `isConfirmed` skips the address request, so '99' stays although the lender would answer '7'.
  // The name is still looked up.
  const { cubit } = open({ known, card: saved, isConfirmed: true });
  await loaded(cubit);
  expect(cubit.state.card.secondAddress).toEqual(office);
});

test.each([
  ['CCX', false],
  ['CLX', true],
])(
  'whether the classic way asks for the name on a card that was confirmed before: %s, %s',
  async (productType, isKept) => {
    const journey = { flowInstanceId: 'flow', flowStage: 'BOD', isExistingUser: true, productType } as const;
    const { cubit } = open({ known, journey: { ...journey, way: 'classic' }, isConfirmed: true });
    // Must be read before anything is awaited. With CCX no look-up starts at all, while CLX
    // matches `keepsName` and loads even a card that was confirmed before.
    expect(cubit.state.isLoading).toBe(isKept);
    await loaded(cubit);
    expect(cubit.state.hasKnownName).toBe(isKept);
  },
);

test('a corrected card is confirmed once the back-end has it, and only once', async () => {
  const { cubit, finish, updateSubmission } = open({ journey: { flowInstanceId: 'flow', flowStage: 'BOD' } });
  cubit.change({ fullName: ' Nguyễn  Văn An', idNumber: '001090012346' });
  // The first call sets `isSaving` before it awaits anything, so the second returns without
  // sending.
  await Promise.all([cubit.confirm(), cubit.confirm()]);
  expect(updateSubmission).toHaveBeenCalledExactlyOnceWith({
    imageId: 'image',
    idNumber: '001090012346',
    issDate: card.issueDate,
    expDate: undefined,
  });
  // The constructor drops the second address when both are the same; `home` is the first one, put
  // in its place by `#result`, which also tidies the spaces in the name.
  expect(finish).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ fullName: 'Nguyễn Văn An', secondAddress: home, flowInstanceId: 'flow' }),
  );
});

test('corrections that do not reach the back-end are told, and stay on the screen', async () => {
  const { cubit, finish, tell, updateSubmission } = open({
    journey: { flowInstanceId: 'flow', flowStage: 'BOD' },
  });
  updateSubmission.mockResolvedValue(err(BiometricsFailure.unexpected()));
  cubit.change({ idNumber: '001090012346' });
  await cubit.confirm();
  // One `confirm` repeats a failed update by itself before it tells the customer.
  expect(updateSubmission).toHaveBeenCalledTimes(2);
  expect(tell).toHaveBeenCalledOnce();
  expect(finish).not.toHaveBeenCalled();
  expect(cubit.state).toMatchObject({ isSaving: false, card: { idNumber: '001090012346' } });
});

test('whoever has corrected nothing does not wait for the cards’ service', async () => {
  const { cubit, finish, tell, updateSubmission } = open({
    journey: { flowInstanceId: 'flow', flowStage: 'BOD' },
  });
  // This answer never comes, so the test would time out if `confirm` waited for it.
  updateSubmission.mockReturnValue(new Promise(() => {}));
  // `numbersOf` compares the ID number and the two dates but not the name, so this change needs no
  // waiting.
  cubit.change({ fullName: 'Nguyễn Văn An' });
  await cubit.confirm();
  expect(updateSubmission).toHaveBeenCalledOnce();
  expect(tell).not.toHaveBeenCalled();
  expect(finish).toHaveBeenCalledOnce();
});

test('an address that was typed survives a change of mind', () => {
  const { cubit } = open();
  cubit.change({ isAddressSame: false, secondAddress: office });
  cubit.change({ isAddressSame: true });
  // Choosing the same address leaves the typed one in the state; only `#result` passes over it
  // while `isAddressSame` is true.
  cubit.change({ isAddressSame: false });
  expect(cubit.state.card.secondAddress).toEqual(office);
});
