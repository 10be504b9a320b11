/*
 * Lists the visible services of an offer and adds what their selection calls for: the question on
 * critical illness and the agreement to the terms. Selection is read from the services and the
 * answers from the props, so nothing is remembered here. Each tap goes to the caller, who has to
 * pass the new values back in.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoCheckbox, SectionDivider, SectionHeading, spacing } from 'sarvo_ui';
import { RadioButtonListTile, SelectionControl } from 'sarvo_ui_components';
import type { VasProduct } from '../../domain/offers/VasProduct.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { VasProductComponent } from './VasProductComponent.tsx';

interface ProductOfferVasProps {
  readonly services: readonly VasProduct[];
  /**
   * Shown only while at least one service is selected.
   */
  readonly vasTerms: boolean;
  /**
   * Undefined until the customer answers. As text that is 'undefined', which equals neither 'true'
   * nor 'false', so neither radio button is marked.
   */
  readonly ciQuestionsAnswer: boolean | undefined;
  /**
   * Gets the service element itself, from which the caller builds the change of `isSelected`.
   */
  readonly onSelected: (service: VasProduct, isSelected: boolean) => void;
  readonly onTermsChanged: (agrees: boolean) => void;
  readonly onCiAnswered: (meetsConditions: boolean) => void;
}

/** The services that come with the offer, and what the lender has to ask about them. */
export function ProductOfferVas(props: ProductOfferVasProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { services, vasTerms, ciQuestionsAnswer } = props;
  // Taken from all services, not just the visible ones: a selected service that is hidden still
  // brings up the terms and, if its type is 'ci', the question.
  const selected = services.filter(({ isSelected }) => isSelected);
  // With only a 'hoco' service selected, the checkbox appears and the radio buttons don't;
  // selecting a 'ci' service adds them. Service ids have to differ, as they serve as React keys
  // and as part of the test ids.
  return (
    <>
      <SectionHeading title={l10n.planInclusions} subtitle={l10n.planInclusionsDescription} />
      <View style={styles.services}>
        {services
          .filter(({ isVisible }) => isVisible)
          .map((service) => (
            <View key={service.id} testID={`__vas${service.id}__`}>
              <VasProductComponent
                service={service}
                onChanged={(isSelected) => props.onSelected(service, isSelected)}
              />
            </View>
          ))}
      </View>
      {selected.some(({ type }) => type === 'ci') && (
        <View>
          <SectionHeading title={l10n.ciQuiestionsHeadline} subtitle={l10n.ciQuiestions} />
          <View role="radiogroup" aria-label={l10n.ciQuiestionsHeadline}>
            {[true, false].map((answer) => (
              <RadioButtonListTile
                key={String(answer)}
                value={String(answer)}
                groupValue={String(ciQuestionsAnswer)}
                title={answer ? l10n.meetCiCondition : l10n.noMeetCiCondition}
                onChanged={() => props.onCiAnswered(answer)}
              />
            ))}
          </View>
        </View>
      )}
      {selected.length > 0 && (
        <View style={styles.terms}>
          <SelectionControl
            text={l10n.agreeAssurance}
            checkbox={
              <SarvoCheckbox
                testID="__vasAgree__"
                value={vasTerms}
                onChanged={props.onTermsChanged}
                aria-label={l10n.agreeAssurance}
              />
            }
          />
        </View>
      )}
      <SectionDivider />
    </>
  );
}

const styles = StyleSheet.create({
  services: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  terms: { paddingHorizontal: spacing.s, paddingBottom: spacing.s },
});
