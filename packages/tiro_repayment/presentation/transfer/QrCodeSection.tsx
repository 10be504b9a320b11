/*
 * Shows the QR picture with buttons to share and download it, and takes itself off the page if the
 * picture fails to load.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { imageAcceptHeader, SectionDivider, SectionHeading, spacing, TertiaryButton } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface QrCodeSectionProps {
  readonly url: string;
  readonly onSave: () => void;
  readonly onShare: () => void;
}

/** Nothing at all where the picture can't be had: the account above is enough. */
export function QrCodeSection({ url, onSave, onShare }: QrCodeSectionProps) {
  const l10n = useL10n(L10nTiroRepayment);
  // Set by the picture's onError. Nothing sets it back, so the section stays away until it is
  // mounted anew.
  const [isMissing, setIsMissing] = useState(false);
  // Takes the heading and both buttons away along with the picture. It comes after the hooks,
  // which have to run in the same order on each render.
  if (isMissing) return null;
  return (
    <View testID="__bankTransferQrCode__">
      <SectionDivider />
      <SectionHeading title={l10n.scanQrCode} subtitle={l10n.repaymentPleaseDownloadAndScan} />
      <Image
        source={{ uri: url, headers: imageAcceptHeader }}
        resizeMode="contain"
        onError={() => setIsMissing(true)}
        accessibilityLabel={l10n.scanQrCode}
        style={styles.code}
      />
      <View style={styles.buttons}>
        <TertiaryButton
          text={l10n.repaymentShare}
          icon="share_social_outline"
          onPressed={onShare}
          testID="__bankTransferQrShareButton__"
        />
        <TertiaryButton
          text={l10n.repaymentDownload}
          icon="download_outline"
          onPressed={onSave}
          testID="__bankTransferQrDownloadButton__"
        />
      </View>
    </View>
  );
}

/**
 * A picture from the network has no size of its own in React Native, so the height must be given
 * or nothing shows. The width fills the row, and "contain" keeps the code whole and in proportion
 * within it.
 */
const styles = StyleSheet.create({
  code: { height: 180, alignSelf: 'stretch' },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', padding: spacing.m },
});
