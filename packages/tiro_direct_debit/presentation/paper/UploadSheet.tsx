/*
 * Explains how to photograph the form and lets the customer choose between camera and gallery. A
 * tap on an option only selects it; the choice reaches the caller through onChosen when continue
 * is pressed.
 */
import '../pictures.ts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  FooterButton,
  MainHeading,
  SarvoText,
  SingleSelectableContainer,
  spacing,
} from 'sarvo_ui';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import type { UploadType } from './photographForm.ts';

const Picture = ({ name }: { readonly name: string }) => (
  <AssetSvgImage package="tiro_direct_debit" name={`assets/images/${name}.svg`} width={32} height={32} />
);

/** How to photograph the form, and where the picture comes from. */
export function UploadSheet({ onChosen }: { readonly onChosen: (from: UploadType) => void }) {
  const l10n = useL10n(L10nTiroDirectDebit);
  // Nothing is selected at first, and as long as that is so the button below gets undefined
  // instead of a handler.
  const [from, setFrom] = useState<UploadType>();
  // Shared by both options, so they form one group: selecting one replaces the value of the other.
  const choice = { groupValue: from, onChanged: setFrom, showRadio: false };
  // Double line breaks in the instructions become single ones, so points separated by an empty
  // line end up directly below each other.
  return (
    <>
      <MainHeading title={l10n.mandateFormUpload} />
      <View style={styles.page}>
        <SarvoText.subtitle2>{l10n.generalInstructions}</SarvoText.subtitle2>
        <SarvoText.body2>{l10n.generalInstructionsPoints.replaceAll('\n\n', '\n')}</SarvoText.body2>
        <SingleSelectableContainer<UploadType>
          {...choice}
          value="camera"
          title={l10n.useCamera}
          leading={<Picture name="icon_upload_document" />}
          testID="__useCamera__"
        />
        <SingleSelectableContainer<UploadType>
          {...choice}
          value="gallery"
          title={l10n.openGallery}
          leading={<Picture name="icon_document" />}
          testID="__openGallery__"
        />
      </View>
      <FooterButton
        text={l10n.continueWord.toUpperCase()}
        onPressed={from && (() => onChosen(from))}
        testID="__uploadContinue__"
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: spacing.m, paddingHorizontal: spacing.m } });
