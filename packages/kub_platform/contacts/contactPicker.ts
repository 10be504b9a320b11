import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { PickContact } from './PickedContact.ts';

/** iOS hands over the chosen contact alone, and asks nothing. */
async function mayPick(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.READ_CONTACTS);
  // Only the settings help now. The customer taps again once they are back.
  if (answer === 'never_ask_again') await Linking.openSettings();
  return answer === 'granted';
}

export const contactPicker: PickContact | undefined = async () => {
  if (!(await mayPick())) return undefined;
  // The newer interface reads the name afterwards, for which iOS wants leave to see the whole phone book.
  const { presentContactPickerAsync } = await import('expo-contacts/legacy');
  const contact = await presentContactPickerAsync();
  if (contact === null) return undefined;
  const { name, phoneNumbers = [] } = contact;
  return { fullName: name, phoneNumbers: phoneNumbers.flatMap(({ number }) => number ?? []) };
};
