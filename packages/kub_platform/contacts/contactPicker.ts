import type { PickContact } from './PickedContact.ts';

/** For iPhones, which hand over the chosen contact alone, and ask nothing. Android has no button for it. */
export const contactPicker: PickContact | undefined = async () => {
  // The newer interface reads the name afterwards, for which iOS wants leave to see the whole phone book.
  const { presentContactPickerAsync } = await import('expo-contacts/legacy');
  const contact = await presentContactPickerAsync();
  if (contact === null) return undefined;
  // It has the parts of the name only. Vietnamese begin with that of the family.
  const { lastName, middleName, firstName, phoneNumbers = [] } = contact;
  return {
    fullName: [lastName, middleName, firstName].filter(Boolean).join(' ') || undefined,
    phoneNumbers: phoneNumbers.flatMap(({ number }) => number ?? []),
  };
};
