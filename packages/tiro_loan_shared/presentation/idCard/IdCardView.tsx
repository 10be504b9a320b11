import '../pictures.ts';
import { changeOf, FormElementEvent } from 'dynamic_forms';
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { showSarvoToast } from 'sarvo_ui';
import { cardAttempts, idCardRepository } from 'tiro_innovatrics/cards';
import type { DirectFlowData } from '../../domain/DirectFlowData.ts';
import { cardScreenOf, isWantedInVerification } from '../../domain/idCard/cardScreenOf.ts';
import type { IdCard } from '../../domain/idCard/IdCard.ts';
import { idCardRules } from '../../domain/idCard/idCardRules.ts';
import { sharedLoanTracking } from '../../infrastructure/TiroLoanSharedTrackingService.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { explainCamera } from '../explainCamera.tsx';
import { PictureSection } from '../PictureSection.tsx';
import { StepSection } from '../StepSection.tsx';
import { CardSummary, cardRows } from './CardSummary.tsx';

/** The identity card as a part of the application, or among what is still missing before the contract. */
export function IdCardView({ element, dispatch }: ElementProps<IdCard>) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroLoanShared);
  const tracking = sharedLoanTracking(di);
  const { image, isCompleted, isForSignature } = element;
  const isInVerification = isWantedInVerification(element);
  useElementChanges(element.residentialAddress);
  useElementChanges(element.correspondenceAddress);

  useOnOpened(async () => {
    if (isForSignature) tracking.beginSignature();
    const flag = isInVerification ? 'us_46952_3d_id_newclient' : 'us_46952_3d_id_exgclient';
    if (!image.imageId || !di.get(IFeatureFlagRepository).isEnabledCached(flag)) return;
    // Without an answer, what was once accepted stays so.
    const found = await idCardRepository(di).getDocValidity(image.imageId);
    if (found.isErr() || found.value.valid !== false) return;
    await cardAttempts(di).setCountOf(element.flowInstanceId, 0);
    dispatch(
      FormElementEvent.changeMultipleValues([
        changeOf<IdCard, 'isCompleted'>(element, 'isCompleted', false),
        changeOf(image, 'imageId', undefined),
      ]),
    );
  });

  const open = async (flow?: DirectFlowData) => {
    if (!image.id) {
      // Nothing in the form could hold the card.
      showSarvoToast({ isSuccess: false });
      return undefined;
    }
    if (!flow) {
      if (!isInVerification) tracking.track('loanOriginationPersonalInformationIdCardClick');
      if (isForSignature) tracking.track('externalSignatureIdCardClick');
      if (!(await explainCamera(core, 'idCard'))) return undefined;
    }
    const { screen, way } = cardScreenOf(element, di.get(IFeatureFlagRepository), flow !== undefined);
    return navigator.pushTyped(screen, { arguments: { element, way, flow } });
  };
  const section = { element, title: l10n.idCard, onOpen: open };
  const card = idCardRules.read(element);
  if (isInVerification) {
    const taken = isForSignature
      ? l10n.idCardTaken
      : cardRows(card, l10n)
          .map((row) => row.join(': '))
          .join('\n');
    return (
      <PictureSection
        {...section}
        image="assets/svg/id_card.svg"
        imagePackage="tiro_loan_shared"
        description={isCompleted ? taken : l10n.provideIdAndAddresses}
      />
    );
  }
  return (
    <StepSection {...section} editButtonKey="__idCardAppFormEditButton__">
      <CardSummary card={card} />
    </StepSection>
  );
}
