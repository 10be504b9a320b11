/*
 * Shows both contacts of the application as rows under their relationship, and opens the detail
 * screen with the element and the flow that StepSection hands over. Each render also compares the
 * stored isCompleted with what areContactsReady says of the same element. When a completed step no
 * longer passes, an effect dispatches isCompleted as false, so the step opens again.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoListItem, ListDivider, spacing } from 'sarvo_ui';
import { StepSection } from 'tiro_loan_shared/forms';
import { areContactsReady } from '../../domain/contactReferences.ts';
import type { ContactReference } from '../../domain/elements/ContactReference.ts';
import { LoanScreens } from '../../domain/LoanScreens.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The contacts' part of the application. */
export function ContactReferenceView({ element, dispatch }: ElementProps<ContactReference>) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const navigator = useNavigator();
  const { primaryName, primaryTypeSelected, secondaryName, secondaryTypeSelected } = element;
  // An absent code, or one that is not among the element's relationships, gives an empty label, so
  // the row still shows its name.
  const relationship = (code: string | undefined) =>
    element.relationships.find((it) => it.code === code)?.text.asLocalizedString() ?? '';

  const isOutdated = element.isCompleted && !areContactsReady(element);
  // As an effect event it reads the element and dispatch of the latest render, so neither has to
  // be a dependency below.
  const reopen = useEffectEvent(() =>
    dispatch(FormElementEvent.changeValue(changeOf(element, 'isCompleted', false))),
  );
  // The dispatch waits for the effect because rendering must not change the form. Once isCompleted
  // is false, isOutdated is false too, so this does not repeat itself.
  useEffect(() => {
    if (isOutdated) reopen();
  }, [isOutdated]);

  return (
    <StepSection
      element={element}
      title={l10n.contactReference}
      editButtonKey="__contactReferenceButtonKey__"
      onOpen={(flow) =>
        navigator.pushTyped(LoanScreens.ContactReferenceDetailScreen, { arguments: { element, flow } })
      }
    >
      <View style={styles.contacts}>
        <InfoListItem label={relationship(primaryTypeSelected)} value={primaryName} />
        <ListDivider />
        <InfoListItem label={relationship(secondaryTypeSelected)} value={secondaryName} />
      </View>
    </StepSection>
  );
}

// The rows have a padding of their own.
const styles = StyleSheet.create({ contacts: { paddingHorizontal: spacing.xs } });
