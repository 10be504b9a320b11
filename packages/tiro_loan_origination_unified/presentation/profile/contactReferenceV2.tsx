import {
  contactListRules,
  isPhoneTaken,
  isRelationshipTaken,
  isRelationshipTooFrequent,
} from '../../domain/profile/contactReferenceV2.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import {
  ContactReferenceComponent,
  invalidRelationship,
  relationshipText,
} from './ContactReferenceComponent.tsx';

export const contactReferenceV2 = loanStep({
  rules: contactListRules,
  screen: 'ContacReferenceDetailV2Screen',
  title: 'contactReference',
  Fields({ element: { relationships }, values: { contacts }, errors, ownPhone, onChange }) {
    return contacts.map((contact, index) => {
      const refusalOf = (property: string) => errors[`${contact.data.id}.${property}`];
      const isTooFrequent = isRelationshipTooFrequent(contact, contacts, relationships);
      const relationshipError = isTooFrequent ? invalidRelationship() : refusalOf('contactType');
      return (
        <ContactReferenceComponent
          key={contact.data.id}
          number={index + 1}
          contact={contact}
          relationships={relationships}
          errors={{
            name: refusalOf('firstName') ?? refusalOf('middleName') ?? refusalOf('lastName'),
            phone: isPhoneTaken(contact, contacts, ownPhone) ? l10n.phoneNumberError : refusalOf('phone'),
            relationship: isRelationshipTaken(contact, contacts)
              ? l10n.duplicatedRelations
              : relationshipError,
          }}
          onChange={(changes) => onChange({ contacts: contacts.with(index, { ...contact, ...changes }) })}
        />
      );
    });
  },
  summary: (element) =>
    contactListRules
      .read(element)
      .contacts.map(({ relationship, name }) => [
        relationshipText(element.relationships, relationship),
        name,
      ]),
  events: { view: 'contact_reference', confirm: 'loanOriginationContactReferenceClick' },
  isRechecked: true,
  testID: '__contactReferencePageV2__',
  editButtonKey: '__contactReferenceButtonKeyV2__',
});
