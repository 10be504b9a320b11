import { contactFields, contactReferenceRules, contactsOf } from '../../domain/profile/contactReference.ts';
import type { Contact } from '../../domain/profile/contacts.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { ContactReferenceComponent, relationshipText } from './ContactReferenceComponent.tsx';

export const contactReference = loanStep({
  rules: contactReferenceRules,
  screen: 'ContactReferenceDetailScreen',
  title: 'contactReference',
  Fields: ({ element: { relationships }, values, fieldOf, onChange }) =>
    contactFields.map((fields, index) => {
      const { name, phone, relationship } = fields;
      return (
        <ContactReferenceComponent
          key={name}
          number={index + 1}
          contact={contactsOf(values)[index] as Contact}
          relationships={relationships}
          names={{ name: [name], phone: [phone], relationship: [relationship] }}
          fieldOf={fieldOf}
          onChange={(changes) =>
            onChange({
              ...('phone' in changes && { lastPhone: phone }),
              ...('relationship' in changes && { lastRelationship: relationship }),
              ...Object.fromEntries(
                Object.entries(changes).map(([field, text]) => [fields[field as keyof Contact], text]),
              ),
            })
          }
        />
      );
    }),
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
