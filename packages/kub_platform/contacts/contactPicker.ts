import type { PickContact } from './PickedContact.ts';

/** For iPhones, which hand over the chosen contact alone, and ask nothing. Android has no button for it. */
export const contactPicker: PickContact | undefined = async () => {
  // The newer interface reads the name afterwards, for which iOS wants leave to see the whole phone book.
  const { presentContactPickerAsync } = await import('expo-contacts/legacy');
  const contact = await presentContactPickerAsync();
  if (contact === null) return undefined;
  const { name, phoneNumbers = [] } = contact;
  return { fullName: name, phoneNumbers: phoneNumbers.flatMap(({ number }) => number ?? []) };
};
