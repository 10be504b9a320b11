import { useState } from 'react';
import { contactFields, contactReferenceRules, contactsOf } from '../../domain/profile/contactReference.ts';
import { type Contact, hasSameParentOrSpouse, hasSamePhone } from '../../domain/profile/contacts.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import {
  ContactReferenceComponent,
  invalidRelationship,
  relationshipText,
} from './ContactReferenceComponent.tsx';

export const contactReference = loanStep({
  rules: contactReferenceRules,
  screen: 'ContactReferenceDetailScreen',
  title: 'contactReference',
  Fields({ element: { relationships }, values, errors, onChange }) {
    // Of two that contradict each other, the one entered last is marked.
    const [edited, setEdited] = useState(1);
    const contacts = contactsOf(values);
    return contactFields.map((fields, index) => {
      const isEdited = edited === index;
      const { name, phone, relationship } = fields;
      return (
        <ContactReferenceComponent
          key={name}
          number={index + 1}
          contact={contacts[index] as Contact}
          relationships={relationships}
          errors={{
            name: errors[name],
            phone: isEdited && hasSamePhone(...contacts) ? l10n.phoneNumberError : errors[phone],
            relationship:
              isEdited && hasSameParentOrSpouse(...contacts) ? invalidRelationship() : errors[relationship],
          }}
          onChange={(changes) => {
            setEdited(index);
            onChange(
              Object.fromEntries(
                Object.entries(changes).map(([field, text]) => [fields[field as keyof Contact], text]),
              ),
            );
          }}
        />
      );
    });
  },
  summary: (element) =>
    contactsOf(element).map(({ relationship, name }) => [
      relationshipText(element.relationships, relationship),
      name,
    ]),
  events: { view: 'contact_reference', confirm: 'loanOriginationContactReferenceClick' },
  isRechecked: true,
  testID: '__contactReferenceScreen__',
  editButtonKey: '__contactReferenceButtonKey__',
});
