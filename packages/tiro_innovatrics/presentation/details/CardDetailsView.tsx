/*
 * Lays out the form for comparing a card with what was read from it. The values come in as props,
 * and each edit leaves through onChanged as a partial card, so the owner has to merge it and pass
 * it back. The only state here is the error guide and the record of which current address fields
 * the customer has been to. While problems remain, the button does not confirm but runs leadBack,
 * which marks what is still empty and leads to the first mistake.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  Alert,
  ErrorGuide,
  ErrorGuideContext,
  InputHelpText,
  SarvoPadding,
  SarvoShimmer,
  SectionDivider,
  SectionHeading,
  spacing,
} from 'sarvo_ui';
import { GuidingButton, RadioRow, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { GenderType, InnovatricsIdCardArguments, PostalAddress } from 'tiro_domain';
import type { CardPictures } from '../../application/details/CardPicturesCubit.ts';
import { type AddressField, addressProblemsOf, isEmpty } from '../../domain/details/address.ts';
import { isOldNumber } from '../../domain/details/cardProblems.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { AddressFields } from './AddressFields.tsx';
import { CardPicturesSection } from './CardPicturesSection.tsx';
import { PersonFields, type PersonFieldsProps } from './PersonFields.tsx';

/**
 * Extends the props of PersonFields, so that the whole set can be spread into it below.
 */
interface CardDetailsViewProps extends PersonFieldsProps {
  readonly pictures: CardPictures;
  readonly onReloadPictures: () => void;
  /** Such cards still count, but less. */
  readonly warnsOfOldCards: boolean;
  /**
   * The way decides whether typed addresses are filtered, and the hint stands under the heading of
   * the permanent address.
   */
  readonly journey: Pick<InnovatricsIdCardArguments, 'way' | 'addressHint'>;
  readonly isSaving: boolean;
  /**
   * Handed to the button only while problems is empty.
   */
  readonly onConfirm: () => void;
  readonly onRetake: () => void;
}

/** The customer compares what was read with the card, and corrects it. */
export function CardDetailsView(props: CardDetailsViewProps) {
  const { card, problems, journey, onChanged, warnsOfOldCards, isSaving, onConfirm } = props;
  // A missing number becomes an empty string, so isOldNumber gets a string in each case.
  const { gender, isAddressSame, idNumber = '' } = card;
  const l10n = useL10n(L10nTiroInnovatrics);
  // Alert and button hang on this one value, so they cannot contradict each other.
  const isComplete = problems.size === 0;
  // Made once by the initialiser. The fields get it through the context and leadBack calls it, so
  // both must hold the same guide on every render.
  const [guide] = useState(() => new ErrorGuide());
  // Fields of the second address that may be marked although empty. With all five empty none is
  // marked; after leaving the house number empty, that one is. A field that is filled in but wrong
  // needs no entry here. The set only grows, so closing and reopening the address does not reset
  // it.
  const [passed, setPassed] = useState<ReadonlySet<AddressField>>(new Set());
  // Builds on the state before it, so several calls before the next render all count. It has to be
  // a new Set, because React may skip the render when it gets the same object back.
  const pass = (...fields: readonly AddressField[]) => setPassed((before) => new Set([...before, ...fields]));
  const leadBack = () => {
    // Skipped while the second address is closed. Otherwise its fields would count as passed and
    // show mistakes as soon as it opens.
    if (!isAddressSame) pass(...addressProblemsOf(card.secondAddress));
    guide.showFirst();
  };
  /** No card tells where its holder lives now: what they have not come to yet is no mistake. */
  const currentProblems = [...addressProblemsOf(card.secondAddress)].filter(
    (field) => passed.has(field) || !isEmpty(card.secondAddress, field),
  );
  // Draws either address, and the field name becomes the key of the change, as in { firstAddress:
  // changed }. Only the second reports fields that were left, since the first shows its problems
  // from the start.
  const address = (
    field: 'firstAddress' | 'secondAddress',
    name: string,
    title: string,
    problems: ReadonlySet<AddressField>,
  ) => (
    <View role="group" aria-label={title}>
      <AddressFields
        address={card[field]}
        isFiltered={journey.way === 'classic'}
        problems={problems}
        onChanged={(changed: PostalAddress) => onChanged({ [field]: changed })}
        onLeft={field === 'secondAddress' ? pass : undefined}
        testIDs={testIDsOf(name)}
      />
    </View>
  );
  // The alerts stay outside the shimmer, which covers the rest of the content while saving. A
  // missing gender is marked at once, without waiting for a try to go on. Choosing that both
  // addresses are the same only hides the second: nothing here clears it, so its values are still
  // in the card if the customer changes their mind.
  return (
    <SarvoScaffold
      testID="__idCardCoreScreen__"
      appBar={<SarvoAppBar title={l10n.idDocument} testID="__idCardCoreAppBar__" />}
      body={
        <StickyFooterShadow
          content={
            <ErrorGuideContext value={guide}>
              <Alert
                type={isComplete ? 'info' : 'warning'}
                text={isComplete ? l10n.detailsAlertInstructions : l10n.alertIdCardForm}
                testID={isComplete ? '__idCardDetailCoreAlertInfo__' : '__idCardDetailCoreAlertWarning__'}
                hasPadding
                allCornersRounded
              />
              {warnsOfOldCards && isOldNumber(idNumber) && (
                <Alert
                  type="warning"
                  text={l10n.alertOldNid}
                  testID="__idCardDetailCoreAlertOldNid__"
                  hasPadding
                  allCornersRounded
                />
              )}
              <SarvoShimmer isLoading={isSaving}>
                <CardPicturesSection
                  pictures={props.pictures}
                  onReload={props.onReloadPictures}
                  onRetake={props.onRetake}
                />
                <PersonFields {...props} />
                <SectionDivider />
                <SectionHeading title={l10n.gender} />
                <RadioRow<GenderType>
                  name="Gender"
                  testID="__idCardDetailCoreRadioGender__"
                  label={l10n.gender}
                  choices={[
                    ['male', l10n.male],
                    ['female', l10n.female],
                  ]}
                  value={gender}
                  onChanged={(chosen) => onChanged({ gender: chosen })}
                />
                <SarvoPadding value={gender ? 0 : spacing.m} bottom>
                  <InputHelpText text={gender ? '' : l10n.errorMandatory} isError />
                </SarvoPadding>
                <SectionDivider />
                <SectionHeading title={l10n.permanentAddress} subtitle={journey.addressHint} />
                {address(
                  'firstAddress',
                  'First',
                  l10n.permanentAddress,
                  addressProblemsOf(card.firstAddress),
                )}
                <SectionDivider />
                <SectionHeading title={l10n.currentAddress} subtitle={l10n.currentAddressSubtext} />
                <RadioRow
                  name="IsSameAddress"
                  testID="__idCardCoreIsSameAddressRadioRow__"
                  label={l10n.currentAddressSubtext}
                  choices={[
                    [true, l10n.yes],
                    [false, l10n.no],
                  ]}
                  value={isAddressSame}
                  onChanged={(isSame) => onChanged({ isAddressSame: isSame })}
                />
                {!isAddressSame &&
                  address('secondAddress', 'Second', l10n.currentAddress, new Set(currentProblems))}
              </SarvoShimmer>
            </ErrorGuideContext>
          }
          footer={
            <GuidingButton
              text={l10n.confirm}
              onPressed={isComplete ? onConfirm : undefined}
              onHeldBack={leadBack}
              isLoading={isSaving}
              testID="__idCardDetailCoreConfirmButton__"
            />
          }
        />
      }
    />
  );
}

/**
 * For 'First' the ward becomes '__idCardDetailVnInputTextFirstWard__'. The Record type asks for
 * every AddressField, so a field added there does not compile until it has an id here.
 */
const testIDsOf = (address: string): Readonly<Record<AddressField, string>> => ({
  region: `__idCardDetailVnInputText${address}Region__`,
  district: `__idCardDetailVnInputText${address}District__`,
  ward: `__idCardDetailVnInputText${address}Ward__`,
  houseNumber: `__idCardDetailVnInputText${address}HouseNumber__`,
  streetName: `__idCardDetailVnInputText${address}StreetName__`,
});
