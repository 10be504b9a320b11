/*
 * Lets customers pick an e-mail address known to the device instead of typing it. The overlay
 * closes with the tapped address, which becomes the result of the promise.
 */
import { UserEmailService } from 'kub_platform';
import { Pressable, StyleSheet } from 'react-native';
import { type EntryHandle, type SarvoNavigator, useEntry } from 'sarvo_core';
import { SarvoText, showSarvoOverlay, spacing, TertiaryButton, touchSize } from 'sarvo_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

/** Offers the e-mail addresses of the device's accounts, where it tells any. */
export async function askForDeviceEmail(navigator: SarvoNavigator): Promise<string | undefined> {
  const emails = await new UserEmailService().getUserEmails();
  // No overlay opens without addresses. Callers get undefined here and also when the customer
  // declines, so they cannot tell the two apart.
  if (emails.length === 0) return undefined;
  // Read from the class directly, since hooks such as useL10n cannot be called outside a
  // component.
  const { emailPickerTitle, emailPickerNoSelection } = L10nTiroAuth;
  return showSarvoOverlay<string>(
    navigator,
    (dialog: EntryHandle) => (
      <TertiaryButton
        text={emailPickerNoSelection}
        testID="__pickerEmailButton__"
        onPressed={() => dialog.close()}
      />
    ),
    {
      title: emailPickerTitle,
      dismissible: false,
      testID: '__phoneNumberList__',
      body: emails.map((email) => <EmailRow key={email} email={email} />),
    },
  );
}

/**
 * Has to be drawn inside the overlay: useEntry supplies the close function that hands the address
 * back.
 */
function EmailRow({ email }: { readonly email: string }) {
  const { close } = useEntry();
  return (
    <Pressable role="button" aria-label={email} onPress={() => close(email)} style={styles.row}>
      <SarvoText.body2>{email}</SarvoText.body2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spacing.s },
});
