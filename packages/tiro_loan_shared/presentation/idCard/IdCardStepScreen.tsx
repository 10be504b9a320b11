/*
 * Leads through the identity card step: it checks whether the known pictures are still good, opens
 * the card screen above itself, and then shows what was confirmed there for saving. `card` decides
 * what is seen, and while it is empty the camera lies on top or the check is running. Editing
 * empties it and opens the card screen again. If the customer leaves without saving, the former
 * data go back to the cards' service.
 */
import { keepIfPossible } from 'kub_storage';
import { useRef, useState } from 'react';
import { IIdentityRepository } from 'sarvo_auth';
import { useEntry, useOnOpened, useSarvoCore, whenOnTop } from 'sarvo_core';
import { WorkflowPhaseIdentificationStorageToken } from 'sarvo_dynamic_forms/workflow';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { TertiaryButton } from 'sarvo_ui';
import { SarvoScaffold } from 'sarvo_ui_components';
import { type IdCardFormModel, type IdCardResult, Screens } from 'tiro_domain';
import { idCardRepository } from 'tiro_innovatrics/parts';
import { idCardRules } from '../../domain/idCard/idCardRules.ts';
import { isInVerification } from '../../domain/isInVerification.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import type { IdCardArguments } from '../LoanSharedScreens.ts';
import { CapturedStep } from '../steps/CapturedStep.tsx';
import { WaitingPage } from '../waiting/WaitingPage.tsx';
import { CardSummary } from './CardSummary.tsx';
import { isAddressAssumed, isKnown } from './cardScreenOf.ts';

/** Behind the screens that photograph and read the card. The form gets what the customer confirms there. */
export function IdCardStepScreen(opened: IdCardArguments) {
  const { journey, element, way, isIntroduced = false, isOutdated, flow } = opened;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanShared);
  const { close, entry } = useEntry();
  // A ref, as the handler that waits for the screen to close was made on the first render and
  // would not see later state.
  const hasCorrected = useRef(false);
  const [card, setCard] = useState<IdCardFormModel>();
  const [isChecking, setIsChecking] = useState(true);
  /** `shown`: what is on the screen in place of the camera. */
  const capture = async (confirmed?: IdCardFormModel, shown = confirmed) => {
    const { flowInstanceId, flowStage, image } = element;
    const { journeyType: productType } = journey.names;
    const flags = di.get(IFeatureFlagRepository);
    const isClassic = way === 'classic';
    const result = await navigator.pushTyped(Screens.IdCardScreen, {
      arguments: {
        flowInstanceId,
        flowStage,
        imageId: image.imageId || undefined,
        savedResult: shown,
        isExistingUser: !isInVerification(element),
        bypassSelection: true,
        isIntroduced,
        isAddressSame: isClassic && isAddressAssumed(element, productType, flags),
        addressHint:
          isClassic && flags.isEnabledCached('us_72570_address_subtext') ? l10n.addressSubtext : undefined,
        way,
        cuid: isClassic ? ((await di.get(IIdentityRepository).userCuid()) ?? '') : undefined,
        productType,
      },
    });
    // Having a result is enough for the cards' service to know the new data, whether or not the
    // form gets them later. The note in storage is not waited for, so it does not hold up the
    // summary.
    if (result) {
      hasCorrected.current = true;
      const flow = journey.flowIdentification ?? '';
      void keepIfPossible(di.get(Logger), () =>
        di.get(WorkflowPhaseIdentificationStorageToken).insertFlowStage(flow, flowStage),
      );
    }
    // Backing out of an edit brings back the card confirmed before. Backing out of the first
    // capture closes the step, even if known data were shown there, because `shown` is not taken
    // as confirmed.
    const next = result ? cardOf(result) : confirmed;
    if (next) setCard(next);
    else close();
  };
  const begin = async () => {
    // The age of the pictures matters only for a card that is known, so the others do not wait for
    // the check.
    const isTooOld = isKnown(element) && (await isOutdated());
    // That may take a while, and the lock or a notice have come above it.
    if (!(await whenOnTop(navigator, entry))) return;
    setIsChecking(false);
    // Known data are shown first if their pictures are still good. Otherwise `shown` is undefined
    // and the customer starts afresh.
    await capture(undefined, isKnown(element) && !isTooOld ? idCardRules.read(element) : undefined);
  };
  useOnOpened(async () => {
    void begin();
    // Read before waiting: once the step is saved, the form may hold the new values instead of the
    // former ones.
    const { uploadedImageId, idNumber, issueDate, expiryDate } = idCardRules.read(element);
    const isSaved = (await entry.result) === 'saved';
    // Nothing has to be put back if the new data were saved, if no capture gave a result, or if
    // there was no complete former card. Someone who corrects the number and then goes back does
    // reach the update below.
    if (isSaved || !hasCorrected.current || !uploadedImageId || !idNumber) return;
    // The cards' own service hears of a correction first. Here the form has not taken it.
    const former = { imageId: uploadedImageId, idNumber, issDate: issueDate, expDate: expiryDate };
    await idCardRepository(di).updateSubmission(former);
  });
  // After the check an empty scaffold lies beneath the card screen, so that no old summary shows
  // there.
  if (!card) return isChecking ? <WaitingPage /> : <SarvoScaffold />;
  return (
    <CapturedStep
      testID="__IdCardDetailsPage__"
      journey={journey}
      title={l10n.idCard}
      element={element}
      rules={idCardRules}
      values={card}
      flow={flow}
    >
      <CardSummary card={card} />
      <TertiaryButton
        text={l10n.edit}
        onPressed={() => {
          // The `card` passed on below is still the one of this render, so it can be restored if
          // the customer changes nothing.
          setCard(undefined);
          void capture(card);
        }}
      />
    </CapturedStep>
  );
}

/**
 * Only the three dates have other names in the form's model; the rest is taken over as it is.
 */
const cardOf = ({ dateBirth, dateIssue, dateExpiry, ...result }: IdCardResult): IdCardFormModel => ({
  ...result,
  dateOfBirth: dateBirth,
  issueDate: dateIssue,
  expiryDate: dateExpiry,
});
