/*
 * Shows the selfie of an application and opens the camera for a new one. `useCapturedPart` drives
 * the tap with the callbacks given here: whether the selfie has expired, what to do then, and how
 * to open the camera. During verification the view is a `PictureSection` with a status text;
 * otherwise it is a `StepSection` with the stored picture. Both open the same way.
 */
import '../pictures.ts';
import { changeOf, FormElementEvent } from 'dynamic_forms';
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository, useFeatureFlag } from 'sarvo_shared_core';
import { DashedContainer, spacing } from 'sarvo_ui';
import { StoredSelfie, selfieAttempts, selfieRepository } from 'tiro_innovatrics/parts';
import { isInVerification } from '../../domain/isInVerification.ts';
import type { Selfie } from '../../domain/selfie/Selfie.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { useJourney } from '../JourneyFrame.tsx';
import { PictureSection } from '../PictureSection.tsx';
import { StepSection } from '../StepSection.tsx';
import { useCapturedPart } from '../useCapturedPart.ts';
import { selfieScreenOf } from './selfieScreenOf.ts';

/** The selfie as a part of the application, or among what is still missing before the contract. */
export function SelfieView({ element, dispatch }: ElementProps<Selfie>) {
  const { di, navigator } = useSarvoCore();
  const journey = useJourney();
  const l10n = useL10n(L10nTiroLoanShared);
  // The id below is read from the nested image element, so it is that element whose changes have
  // to be followed.
  useElementChanges(element.image);
  const { imageId } = element.image;
  /** The back-end may give a new selfie the id of the one that it replaces. */
  const [selfies, setSelfies] = useState(0);

  const open = useCapturedPart({
    element,
    purpose: 'selfie',
    tracksTaps: useFeatureFlag('f_24412_take_selfie_using_innovatrics'),
    // Asked for a completed selfie alone. If the check fails it counts as not expired, so a lost
    // connection doesn't cost the customer a finished selfie.
    isExpired: async (uuid) =>
      element.isCompleted && (await selfieRepository(di).isExpired(uuid)).unwrapOr(false),
    async onExpired() {
      // The attempts start again from 0 before the selfie is marked as not completed, so the count
      // is already reset when the form changes.
      await selfieAttempts(di).setCountOf(element.flowInstanceId, 0);
      dispatch(FormElementEvent.changeValue(changeOf<Selfie, 'isCompleted'>(element, 'isCompleted', false)));
    },
    async openCamera(flow) {
      // Screen and `way` are chosen at the moment of opening, from the element and the flags.
      const { screen, way } = selfieScreenOf(element, di.get(IFeatureFlagRepository));
      const result = await navigator.pushTyped(screen, { arguments: { journey, element, way, flow } });
      // `imageId` is from the drawing in which the tap was made, `element.image.imageId` is read
      // after the camera. If they differ, the new `uuid` changes the picture by itself. If they
      // are equal, the counter goes up, say from 0 to 1, and as the key of `StoredSelfie` it has
      // the picture mounted and fetched anew.
      if (result === 'saved' && element.image.imageId === imageId) setSelfies((before) => before + 1);
      return result;
    },
  });
  const section = { element, title: l10n.selfie, onOpen: open };
  // No picture is fetched here: the section has a fixed drawing, and the text says whether the
  // selfie is taken.
  if (isInVerification(element))
    return (
      <PictureSection
        {...section}
        image="assets/svg/selfie.svg"
        imagePackage="tiro_loan_shared"
        description={element.isCompleted ? l10n.selfieIsTaken : l10n.selfieNotTaken}
      />
    );
  // Before the first selfie there is no id, and the section stays without a picture.
  return (
    <StepSection {...section} editButtonKey="__selfieEditButton__">
      {imageId && (
        <View style={styles.picture}>
          <DashedContainer>
            <StoredSelfie key={selfies} uuid={imageId} size={95} />
          </DashedContainer>
        </View>
      )}
    </StepSection>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'flex-start', padding: spacing.m } });
