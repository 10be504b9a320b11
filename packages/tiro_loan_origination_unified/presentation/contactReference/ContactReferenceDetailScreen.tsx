/*
 * Collects two contact references as one step of the loan form. A single LoanStepCubit holds the
 * values and errors of both contacts, and contactFields translates each contact's relationship,
 * name and phone into the field names used there. Every edit goes to the cubit as a change of one
 * field, and the new values decide whether the step is ready and whether the contacts clash.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IWorkflowV2Repository } from 'sarvo_dynamic_forms/workflow';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, SectionDivider, spacing } from 'sarvo_ui';
import { LoanSharedFormManagerToken, LoanStepCubit } from 'tiro_loan_shared/forms';
import {
  areContactsReady,
  contactEntries,
  contactFields,
  hasSamePhone,
  hasSameRelationship,
} from '../../domain/contactReferences.ts';
import type { ContactReferenceArguments } from '../../domain/LoanScreens.ts';
import { loanTracking } from '../../infrastructure/TiroLoanOriginationTrackingService.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { LoanStepScreen } from '../steps/LoanStepScreen.tsx';
import { ContactReferenceComponent } from './ContactReferenceComponent.tsx';

/**
 * The order sets the headings and test ids: primary becomes contact1 and secondary contact2. The
 * literal types let each name serve as a key of contactFields.
 */
const contacts = ['primary', 'secondary'] as const;

/** The customer names two people whom the lender can ask. */
export function ContactReferenceDetailScreen({ element, flow }: ContactReferenceArguments) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di } = useSarvoCore();
  const tracking = loanTracking(di);
  // The cubit is passed as a factory rather than an instance, so a render does not by itself
  // construct a new one.
  const step = useOwnBloc(
    () =>
      new LoanStepCubit(
        { forms: di.get(LoanSharedFormManagerToken), workflows: di.get(IWorkflowV2Repository) },
        element,
        contactEntries,
      ),
  );
  // Both objects cover the two contacts together and are keyed by the names from contactFields,
  // not by primary and secondary.
  const { values, errors } = useBloc(step);
  // Of two that contradict each other, the one entered last is marked.
  const [edited, setEdited] = useState<(typeof contacts)[number]>('secondary');
  // The effect event always sees the current tracking without being a dependency, so the empty
  // list below is correct and the view is tracked on mount, not on every render.
  const trackView = useEffectEvent(() => tracking.trackScreen('contact_reference'));
  useEffect(() => trackView(), []);

  // Sorted by the translated text, so the order depends on the language. The map makes a new array
  // first, so sorting in place leaves the element's own list untouched.
  const relationships = element.relationships
    .map(({ code, text }) => ({ value: code, child: text.asLocalizedString() }))
    .sort((a, b) => a.child.localeCompare(b.child));
  return (
    <LoanStepScreen
      testID="__contactReferenceScreen__"
      title={l10n.contactReference}
      step={step}
      isReady={areContactsReady(values)}
      onConfirm={() => tracking.track('loanOriginationContactReferenceClick')}
      flow={flow}
    >
      {contacts.map((contact, index) => {
        // Leads from the same three roles to different fields for each contact, which keeps the
        // two from overwriting each other.
        const fields = contactFields[contact];
        // Takes the role first and the text later, so one function serves all three inputs. The
        // contact is recorded along with each change: if the secondary gets the phone of the
        // primary, the secondary is marked, and a later edit in the primary moves the mark there
        // if the phones still match.
        const change = (field: keyof typeof fields) => (text: string) => {
          setEdited(contact);
          step.change({ [fields[field]]: text });
        };
        // A clash concerns both contacts, but the test on edited shows it at one of them. Before
        // any edit that is the secondary, so values that already clash when the screen opens are
        // marked there.
        return (
          <View key={contact} testID={`contact${index + 1}`}>
            <SarvoText.subtitle2 role="heading" aria-level={2} style={styles.heading}>
              {`${l10n.contact} ${index + 1}`}
            </SarvoText.subtitle2>
            <ContactReferenceComponent
              relationships={relationships}
              relationship={values[fields.relationship]}
              name={values[fields.name]}
              phone={values[fields.phone]}
              relationshipError={errors[fields.relationship]}
              nameError={errors[fields.name]}
              phoneError={errors[fields.phone]}
              isRelationshipTaken={edited === contact && hasSameRelationship(values)}
              isPhoneTaken={edited === contact && hasSamePhone(values)}
              onRelationshipChanged={change('relationship')}
              onNameChanged={change('name')}
              onPhoneChanged={change('phone')}
            />
            <SectionDivider />
          </View>
        );
      })}
    </LoanStepScreen>
  );
}

const styles = StyleSheet.create({ heading: { padding: spacing.m } });
