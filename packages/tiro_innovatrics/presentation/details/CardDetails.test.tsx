/*
 * Opens CardDetails with stubbed services and checks what analytics get, that the form survives
 * the app going to the background, that retaking asks first, and when missing values are marked.
 * openDetails starts each test from a filled-in card, with changes where needed. tapGreyButton
 * stands for a customer who tries to go on too early. Texts are looked up as shown, in Vietnamese.
 */
import { act, screen } from '@testing-library/react';
import { IPlatformService, KubPlatform } from 'kub_platform';
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { AppState, type AppStateStatus } from 'react-native';
import { EventTrackingService, ICurrentUserRepository, Logger, now } from 'sarvo_shared_core';
import { recordingEvents, recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { KubBiometricApi } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { KubVariableApi } from 'selfcareapi/biometricVariables';
import { CodeValueModel, type IdCardFormModel } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { CardDetails } from './CardDetails.tsx';

/**
 * The cast hides what is left out: calling a method that was not given throws at run time.
 */
const stub = <T,>(part: Partial<T> = {}) => part as T;
const place = new CodeValueModel('1', 'Quận 1');
/**
 * The dates below are counted from today, so the card stays valid as time passes: its holder is
 * 30, and was 28 when it was issued.
 */
const today = now().toPlainDate();
const card: IdCardFormModel = {
  uploadedImageId: 'image',
  frontSideUriPath: 'blob:front',
  backSideUriPath: 'blob:back',
  idNumber: '079095000017',
  fullName: 'Đinh Gia Bảo',
  gender: 'male',
  dateOfBirth: today.subtract({ years: 30 }),
  issueDate: today.subtract({ years: 2 }),
  firstAddress: { region: place, district: place, ward: place, streetName: 'Lê Lợi', houseNumber: '12' },
  secondAddress: {},
  isAddressSame: true,
};

/**
 * Changes replace whole fields of the card, so a changed address has to be given complete, not
 * just its new part.
 */
async function openDetails(changes: Partial<IdCardFormModel> = {}) {
  const { events, sent } = recordingEvents();
  const onConfirmed = vi.fn();
  const onRetake = vi.fn();
  const journey = { flowInstanceId: 'flow', flowStage: 'BOD' };
  await openScreen(
    <CardDetails
      card={{ ...card, ...changes }}
      journey={journey}
      isConfirmed={false}
      onConfirmed={onConfirmed}
      onRetake={onRetake}
    />,
    {
      isSecond: true,
      register: (di) => {
        const logger = recordingLogger();
        di.registerSingleton(Logger, logger);
        di.registerSingleton(EventTrackingService, events);
        di.registerSingleton(KubStorageProvider, new ReactiveInMemoryStorageProvider(logger));
        di.registerSingleton(BiometricApi, stub<BiometricApi>());
        di.registerSingleton(KubVariableApi, stub<KubVariableApi>());
        // The answer to saving, which lets a confirmed card get as far as onConfirmed.
        di.registerSingleton(
          KubBiometricApi,
          stub<KubBiometricApi>({ updateDocumentProcess: async () => ({ statusMessage: 'OK' }) }),
        );
        di.registerSingleton(
          ICurrentUserRepository,
          stub<ICurrentUserRepository>({ isInsider: async () => false }),
        );
        // The build number ends up in the tracked confirmation, as the 7 of 'flow@7'.
        const getPackageInfo = async () => ({ appName: '', packageName: '', version: '', buildNumber: '7' });
        di.registerSingleton(IPlatformService, stub<IPlatformService>({ getPackageInfo }));
      },
    },
  );
  return { sent, onConfirmed, onRetake };
}

test('analytics hear that a card was confirmed, and nothing of what stands on it', async () => {
  const { sent, onConfirmed } = await openDetails();
  await tap(screen.getByTestId('__idCardDetailCoreConfirmButton__'));
  await vi.waitFor(() => expect(onConfirmed).toHaveBeenCalledOnce());
  // Tracking waits for the package info and can come later than onConfirmed. Without this wait,
  // the check below could pass on a record that does not hold the confirmation yet.
  await vi.waitFor(() => expect(JSON.stringify(sent)).toContain('flow@7'));
  expect(JSON.stringify(sent)).not.toMatch(/079095000017|Bảo|Lê Lợi/);
});

test('whoever answers a call on their phone finds the card as they left it', async () => {
  vi.spyOn(KubPlatform, 'os', 'get').mockReturnValue('android');
  const hearers = new Set<(state: AppStateStatus) => void>();
  // Has to be in place before the screen opens, or its listeners would go to the real AppState and
  // hearers would stay empty.
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => {
    hearers.add(hear as (state: AppStateStatus) => void);
    return { remove: () => {} };
  });
  await openDetails();
  await act(async () => {
    for (const hear of hearers) hear('background');
  });
  // getByDisplayValue throws when nothing matches, so this line is the assertion.
  screen.getByDisplayValue('Đinh Gia Bảo');
});

test('the pictures are given up for new ones only when the customer says so', async () => {
  const { onRetake } = await openDetails();
  // Looks the button up anew on each call, as the screen may have been drawn again after the first
  // question.
  const edit = () => tap(screen.getByTestId('__idCardDetailThumbnailEditButton__'));
  await edit();
  await tap(screen.getByRole('button', { name: 'Quay lại' }));
  expect(onRetake).not.toHaveBeenCalled();
  await edit();
  await tap(screen.getByRole('button', { name: 'Chụp lại' }));
  expect(onRetake).toHaveBeenCalledOnce();
});

/**
 * A disabled button takes no press, so the tap goes to the cover above it. The search begins at
 * the button itself, climbs two parents and takes the last child there, so it depends on how
 * GuidingButton nests its views.
 */
async function tapGreyButton() {
  const button = screen.getByTestId('__idCardDetailCoreConfirmButton__');
  expect(button).toHaveProperty('disabled', true);
  const cover = button.closest('[data-testid]')?.parentElement?.parentElement?.lastElementChild;
  await tap(cover as HTMLElement);
}

test('what nobody has filled in yet is no mistake until the customer wants to go on', async () => {
  const street = { ...card.firstAddress, streetName: '' };
  await openDetails({ isAddressSame: false, firstAddress: street, gender: undefined });
  // The two are the gender and the street of the first address. The second address is open and
  // empty, but its five fields are marked only after the vain try: 2 + 5 = 7.
  expect(screen.getAllByText('Bắt buộc')).toHaveLength(2);
  await tapGreyButton();
  expect(screen.getAllByText('Bắt buộc')).toHaveLength(7);
});

test('an address that opens after a vain try to go on begins without mistakes', async () => {
  // The empty name keeps the button grey while the second address is still closed. The try must
  // not count for those hidden fields, so opening them leaves the number of mistakes as it was.
  await openDetails({ fullName: '' });
  await tapGreyButton();
  const mistakes = screen.queryAllByText('Bắt buộc').length;
  await tap(screen.getByRole('radio', { name: 'Không' }));
  expect(screen.queryAllByText('Bắt buộc')).toHaveLength(mistakes);
});
