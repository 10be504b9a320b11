import { screen } from '@testing-library/react';
import { IPlatformService } from 'kub_platform';
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { EventTrackingService, ICurrentUserRepository, Logger, now } from 'sarvo_shared_core';
import { recordingEvents, recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { KubBiometricApi } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { KubVariableApi } from 'selfcareapi/biometricVariables';
import { CodeValueModel, type IdCardFormModel } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { CardDetails } from './CardDetails.tsx';

const stub = <T,>(part: Partial<T> = {}) => part as T;
const place = new CodeValueModel('1', 'Quận 1');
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

test('analytics hear that a card was confirmed, and nothing of what stands on it', async () => {
  const { events, sent } = recordingEvents();
  const onConfirmed = vi.fn();
  const journey = { flowInstanceId: 'flow', flowStage: 'BOD' };
  await openScreen(
    <CardDetails
      card={card}
      journey={journey}
      isConfirmed={false}
      onConfirmed={onConfirmed}
      onRetake={() => {}}
    />,
    {
      register: (di) => {
        const logger = recordingLogger();
        di.registerSingleton(Logger, logger);
        di.registerSingleton(EventTrackingService, events);
        di.registerSingleton(KubStorageProvider, new ReactiveInMemoryStorageProvider(logger));
        di.registerSingleton(BiometricApi, stub<BiometricApi>());
        di.registerSingleton(KubVariableApi, stub<KubVariableApi>());
        di.registerSingleton(
          KubBiometricApi,
          stub<KubBiometricApi>({ updateDocumentProcess: async () => ({ statusMessage: 'OK' }) }),
        );
        di.registerSingleton(
          ICurrentUserRepository,
          stub<ICurrentUserRepository>({ isInsider: async () => false }),
        );
        const getPackageInfo = async () => ({ appName: '', packageName: '', version: '', buildNumber: '7' });
        di.registerSingleton(IPlatformService, stub<IPlatformService>({ getPackageInfo }));
      },
    },
  );
  await tap(screen.getByTestId('__idCardDetailCoreConfirmButton__'));
  await vi.waitFor(() => expect(onConfirmed).toHaveBeenCalledOnce());
  await vi.waitFor(() => expect(JSON.stringify(sent)).toContain('flow@7'));
  expect(JSON.stringify(sent)).not.toMatch(/079095000017|Bảo|Lê Lợi/);
});
