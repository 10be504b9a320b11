import { useRef } from 'react';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { showSarvoToast } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import type { DirectFlowData } from '../domain/DirectFlowData.ts';
import type { CapturedElement } from '../domain/elements/CapturedElement.ts';
import { isInVerification } from '../domain/isInVerification.ts';
import type { StepResult } from '../domain/StepResult.ts';
import { sharedLoanEvents } from '../infrastructure/sharedLoanEvents.ts';
import { explainCamera } from './explainCamera.tsx';

/** `recheck`: the flags by which earlier pictures are looked at again, before the contract and in the application. */
const purposes = {
  idCard: {
    recheck: ['us_46952_3d_id_newclient', 'us_46952_3d_id_exgclient'],
    click: 'loanOriginationPersonalInformationIdCardClick',
    signatureClick: 'externalSignatureIdCardClick',
  },
  selfie: {
    recheck: ['us_46952_3d_selfie_newclient', 'us_46952_3d_selfie_exgclient'],
    click: 'loanOriginationPersonalInformationSelfieClick',
    signatureClick: 'externalSignatureSelfieClick',
  },
} as const;

interface CapturedPart {
  readonly element: CapturedElement;
  readonly purpose: keyof typeof purposes;
  /** Whether the back-end finds an earlier picture too old. Without an answer, what was once accepted stays so. */
  readonly isExpired: (imageId: string) => Promise<boolean>;
  /** The customer has to take a new one. */
  readonly onExpired: () => Promise<void>;
  readonly openCamera: (flow: DirectFlowData | undefined) => Promise<StepResult | undefined>;
}

/** A part of the application for which the customer needs the camera. Gives what opens it. */
export function useCapturedPart({ element, purpose, isExpired, onExpired, openCamera }: CapturedPart) {
  const core = useSarvoCore();
  const { di } = core;
  const tracking = useTracking(sharedLoanEvents);
  const { image, isForSignature } = element;
  const { click, signatureClick, recheck: flags } = purposes[purpose];

  useOnOpened(async () => {
    const isRechecked = di
      .get(IFeatureFlagRepository)
      .isEnabledCached(flags[isInVerification(element) ? 0 : 1]);
    const { imageId } = image;
    if (!imageId || !isRechecked || !(await isExpired(imageId))) return;
    // Meanwhile the customer may have taken another one.
    if (image.imageId === imageId) await onExpired();
  });

  const isAsking = useRef(false);
  return async (flow?: DirectFlowData): Promise<StepResult | undefined> => {
    if (!image.id) {
      // Nothing in the form could hold the picture.
      showSarvoToast({ isSuccess: false });
      return undefined;
    }
    if (!flow) {
      // A second tap, before anything covers the button.
      if (isAsking.current) return undefined;
      isAsking.current = true;
      if (!isInVerification(element)) tracking.track(click);
      if (isForSignature) tracking.track(signatureClick);
      const goesOn = await explainCamera(core, purpose).finally(() => {
        isAsking.current = false;
      });
      if (!goesOn) return undefined;
    }
    return openCamera(flow);
  };
}
