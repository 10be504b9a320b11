/*
 * Checks that `SelfieView` loads its picture again after a selfie is saved under an unchanged id.
 * The camera screen is replaced by a mocked `pushTyped`, and the number of calls to
 * `getImageByUuid` tells whether the picture was fetched anew.
 */
import { screen } from '@testing-library/react';
import { IPermissionsService } from 'kub_platform';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { testFlags } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { KubBiometricApi } from 'selfcareapi/biometrics';
import { expect, test, vi } from 'vitest';
import { Image } from '../../domain/elements/Image.ts';
import { Selfie } from '../../domain/selfie/Selfie.ts';
import { testJourney } from '../../testing/index.ts';
import { JourneyFrame } from '../JourneyFrame.tsx';
import { SelfieView } from './SelfieView.tsx';

test('a new selfie is shown, also under the name of the former one', async () => {
  // The id stays "image-1" throughout, because the mocked camera never touches the element. A
  // second fetch can't come from a changed id.
  const image = { '@name': 'image', id: 'picture', imageId: 'image-1' };
  const child = { '@name': 'selfie', id: 'selfie', isCompleted: true, image };
  const journey = testJourney({ types: [Selfie, Image], child });
  const element = journey.forms.formElementMap.get('selfie') as Selfie;
  // The content of the picture doesn't matter here, just how often it is asked for.
  const getImageByUuid = vi.fn(async () => new Uint8Array());
  const view = <SelfieView element={element} dispatch={() => {}} />;
  const navigator = await openScreen(<JourneyFrame journey={journey}>{view}</JourneyFrame>, {
    register: (di) => {
      di.registerSingleton(IFeatureFlagRepository, testFlags().repository);
      di.registerSingleton(IPermissionsService, { getStatus: async () => 'granted' } as never);
      di.registerSingleton(KubBiometricApi, { getImageByUuid } as never);
    },
  });
  // The first visit to the camera ends without a result, so the picture loaded on opening must
  // stay and the count remains 1.
  const push = vi.spyOn(navigator, 'pushTyped').mockResolvedValueOnce(undefined);
  await tap(screen.getByTestId('__selfieEditButton__'));
  expect(getImageByUuid).toHaveBeenCalledTimes(1);
  // Now the camera reports "saved". The view raises its counter, the picture is mounted anew, and
  // the count goes to 2.
  push.mockResolvedValueOnce('saved');
  await tap(screen.getByTestId('__selfieEditButton__'));
  expect(getImageByUuid).toHaveBeenCalledTimes(2);
});
