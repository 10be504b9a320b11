/*
 * Wraps the browser's own contact picker where `navigator` has one. Elsewhere the export is
 * undefined, so a caller can tell beforehand that there is nothing to open.
 */
import type { PickContact } from './PickedContact.ts';

interface ContactsManager {
  select(
    properties: readonly ['name', 'tel'],
  ): Promise<readonly { readonly name?: readonly string[]; readonly tel?: readonly string[] }[]>;
}

const { contacts } = navigator as Navigator & { readonly contacts?: ContactsManager };

/** Few browsers have a phone book to pick from. */
export const contactPicker: PickContact | undefined =
  contacts &&
  (async () => {
    // The browser answers with a list. When it is empty, `contact` is undefined and is returned as
    // nobody picked.
    const [contact] = await contacts.select(['name', 'tel']);
    return contact && { fullName: contact.name?.[0], phoneNumbers: contact.tel ?? [] };
  });
