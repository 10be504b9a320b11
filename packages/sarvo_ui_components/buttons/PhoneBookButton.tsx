import { contactPicker, type PickedContact } from 'kub_platform';
import { argb, SarvoIconButton, useControlNames } from 'sarvo_ui';

interface PhoneBookButtonProps {
  /** Draws it paler, beside a field that is still empty. */
  readonly muted: boolean;
  readonly onContactPicked: (contact: PickedContact) => void;
}

/** Fills a name and a number from the device's phone book, where there is one to pick from. */
export function PhoneBookButton({ muted, onContactPicked }: PhoneBookButtonProps) {
  const names = useControlNames();
  if (contactPicker === undefined) return null;
  const pick = async () => {
    const contact = await contactPicker?.();
    if (contact) onContactPicked(contact);
  };
  return (
    <SarvoIconButton
      icon="phonebook_outline"
      color={argb(muted ? 0xff666666 : 0xff000000)}
      label={names.phoneBook}
      onPressed={() => void pick()}
    />
  );
}
