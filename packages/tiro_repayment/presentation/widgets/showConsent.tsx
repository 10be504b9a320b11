/*
 * Opens a bottom sheet with a message, an optional picture and title, and one button, then waits
 * for it to close. The button closes the sheet with true; any other way of closing counts as not
 * confirmed. It takes the navigator as an argument and uses no hooks, so it can be called from
 * event handlers.
 */
import { StyleSheet, View } from 'react-native';
import type { SarvoNavigator } from 'sarvo_core';
import { asImage, PrimaryButton, SarvoText, showSarvoBottomSheet, spacing } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { packageName } from '../pictures.ts';

interface Consent {
  /**
   * Aligned to the left under a title, and centred when it stands alone.
   */
  readonly message: string;
  readonly title?: string;
  /** Path of a picture of this package. */
  readonly image?: string;
  readonly buttonText?: string;
  readonly testID?: string;
}

/** Tells the customer something in a sheet. Gives whether they closed it by its button. */
export async function showConsent(navigator: SarvoNavigator, consent: Consent): Promise<boolean> {
  const { message, title, image, buttonText = L10nTiroRepayment.onepayGotItContinue } = consent;
  const { testID = '__consentPopup__' } = consent;
  const isConfirmed = await showSarvoBottomSheet<true>(navigator, ({ close }) => (
    <View style={styles.sheet} testID={testID}>
      {image && asImage(image, { width: 141, height: 106, imagePackage: packageName })}
      {title && (
        <SarvoText.header6 role="heading" aria-level={1} textAlign="center">
          {title}
        </SarvoText.header6>
      )}
      <SarvoText.body2 textAlign={title ? 'left' : 'center'} style={styles.message}>
        {message}
      </SarvoText.body2>
      <PrimaryButton
        text={buttonText}
        onPressed={() => close(true)}
        testID="__consentPopupContinueButton__"
      />
    </View>
  ));
  // A sheet closed without its button gives no true, and the comparison makes that a plain false.
  return isConfirmed === true;
}

/**
 * The sheet centres its children, which would shrink the message to its text; stretching it gives
 * textAlign the full width to work in.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: spacing.m, padding: spacing.m },
  message: { alignSelf: 'stretch' },
});
