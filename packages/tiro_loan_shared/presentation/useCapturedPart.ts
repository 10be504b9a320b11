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
    explained: 'loanOriginationIdCardPagePermissionsView',
    click: 'loanOriginationPersonalInformationIdCardClick',
    signatureClick: 'externalSignatureIdCardClick',
  },
  selfie: {
    recheck: ['us_46952_3d_selfie_newclient', 'us_46952_3d_selfie_exgclient'],
    explained: 'loanOriginationSelfiePageView',
    click: 'loanOriginationPersonalInformationSelfieClick',
    signatureClick: 'externalSignatureSelfieClick',
  },
} as const;

interface CapturedPart {
  readonly element: CapturedElement;
  readonly purpose: keyof typeof purposes;
  /** Whether analytics hear of taps. */
  readonly tracksTaps?: boolean;
  /** Whether the back-end finds an earlier picture too old. Without an answer, what was once accepted stays so. */
  readonly isExpired: (imageId: string) => Promise<boolean>;
  /** The customer has to take a new one. */
  readonly onExpired: () => Promise<void>;
  /** `checked`: an earlier picture was looked at again, or need not be. */
  readonly openCamera: (
    flow: DirectFlowData | undefined,
    checked: Promise<void>,
  ) => Promise<StepResult | undefined>;
}

/** A part of the application for which the customer needs the camera. Gives what opens it. */
export function useCapturedPart(part: CapturedPart) {
  const { element, purpose, tracksTaps = true, isExpired, onExpired, openCamera } = part;
  const core = useSarvoCore();
  const { di } = core;
  const tracking = useTracking(sharedLoanEvents);
  const { image, isForSignature } = element;
  const { explained, click, signatureClick, recheck: flags } = purposes[purpose];

  const recheck = async () => {
    const isRechecked = di
      .get(IFeatureFlagRepository)
      .isEnabledCached(flags[isInVerification(element) ? 0 : 1]);
    const { imageId } = image;
    if (!imageId || !isRechecked || !(await isExpired(imageId))) return;
    // Meanwhile the customer may have taken another one.
    if (image.imageId === imageId) await onExpired();
  };
  const checked = useRef<Promise<void>>(undefined);
  /** Whoever is led through the parts opens the camera before this one counts as opened. */
  const recheckOnce = () => {
    checked.current ??= recheck();
    return checked.current;
  };
  useOnOpened(recheckOnce);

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
      if (tracksTaps && !isInVerification(element)) tracking.track(click);
      if (tracksTaps && isForSignature) tracking.track(signatureClick);
      const goesOn = await explainCamera(core, {
        view: isForSignature ? 'externalSignatureCameraPermissionView' : explained,
        click: tracksTaps && isForSignature ? 'externalSignatureCameraPermissionClick' : undefined,
      }).finally(() => {
        isAsking.current = false;
      });
      if (!goesOn) return undefined;
    }
    return openCamera(flow, recheckOnce());
  };
}
