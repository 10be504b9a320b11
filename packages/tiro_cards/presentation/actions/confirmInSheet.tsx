/*
 * Puts a question in a bottom sheet and turns the way it closed into a yes or no. The primary
 * button closes it with `true`, the secondary one with nothing, and the caller gets a plain
 * boolean to act on.
 */
import { StyleSheet, View } from 'react-native';
import type { SarvoNavigator } from 'sarvo_core';
import {
  PrimaryButton,
  SarvoText,
  SecondaryButton,
  showSarvoBottomSheet,
  spacing,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { drawn, type PictureName } from '../pictures.ts';

/**
 * With the key "blockCard", tests find the buttons as `__blockCardPrimaryButton__` and
 * `__blockCardSecondaryButton__`. The ID of the content is the same for every confirmation.
 */
interface Confirmation {
  readonly picture: PictureName;
  /**
   * Both the heading and the label of the sheet.
   */
  readonly title: string;
  readonly subtitle: string;
  /** What it means. */
  readonly text: string;
  /**
   * For the button that confirms. The other has a fixed text.
   */
  readonly button: string;
  /** Begins those of its buttons: "blockCard". */
  readonly testKey: string;
}

/** Asks in a sheet, with a picture, whether the customer means it. */
export async function confirmInSheet(
  navigator: SarvoNavigator,
  { picture, title, subtitle, text, button, testKey }: Confirmation,
): Promise<boolean> {
  const isMeant = await showSarvoBottomSheet<true>(
    navigator,
    ({ close }) => (
      <View testID="__cardConfirmation__">
        <View style={styles.content}>
          {drawn(picture, 108)}
          <SarvoText.subtitle1 role="heading" aria-level={2} textAlign="center">
            {title}
          </SarvoText.subtitle1>
          <SarvoText.subtitle2>{subtitle}</SarvoText.subtitle2>
          <SarvoText.body2 style={styles.text}>{text}</SarvoText.body2>
        </View>
        <VerticalButtonsLayout
          primaryButton={
            <PrimaryButton
              text={button}
              onPressed={() => close(true)}
              testID={`__${testKey}PrimaryButton__`}
            />
          }
          secondaryButton={
            <SecondaryButton
              text={texts.tiroCardsCancel}
              onPressed={() => close()}
              testID={`__${testKey}SecondaryButton__`}
            />
          }
        />
      </View>
    ),
    { label: title },
  );
  // Only an explicit `true` is a yes: a sheet that closes without a result counts as a refusal.
  return isMeant === true;
}

/**
 * The content is centred, which would shrink the long text to its own width; `stretch` gives it
 * the full width.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing.m, paddingHorizontal: spacing.m, paddingTop: spacing.m },
  text: { alignSelf: 'stretch' },
});
