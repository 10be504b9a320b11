import { contactListRules, namesInForm } from '../../domain/profile/contactReferenceV2.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { ContactReferenceComponent, relationshipText } from './ContactReferenceComponent.tsx';

export const contactReferenceV2 = loanStep({
  rules: contactListRules,
  screen: 'ContacReferenceDetailV2Screen',
  title: 'contactReference',
  Fields: ({ element: { relationships }, values: { contacts }, fieldOf, onChange }) =>
    contacts.map((contact, index) => (
      <ContactReferenceComponent
        key={contact.data.id}
        number={index + 1}
        contact={contact}
        relationships={relationships}
        names={namesInForm(contact)}
        fieldOf={fieldOf}
        onChange={(changes) => onChange({ contacts: contacts.with(index, { ...contact, ...changes }) })}
      />
    )),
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
