/*
 * Shows the front and the back of a card under a heading with an edit button, so that the customer
 * can hold them against the fields that were read. The pictures and the flag for failed loading
 * arrive together from the caller; nothing is loaded or kept here. Photographing again and loading
 * again are left to the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { Photo } from 'sarvo_camera/parts';
import { useL10n } from 'sarvo_l10n';
import {
  HeadingButton,
  radius,
  SarvoIcon,
  SarvoText,
  SectionHeading,
  spacing,
  TertiaryButton,
  useColorTheme,
} from 'sarvo_ui';
import type { CardPictures } from '../../application/details/CardPicturesCubit.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

interface CardPicturesSectionProps {
  /**
   * A side that is undefined leaves its grey frame empty. The failure notice is shown beside
   * whatever did load, so one missing side doesn't hide the other.
   */
  readonly pictures: CardPictures;
  readonly onReload: () => void;
  /** The customer photographs the card again. */
  readonly onRetake: () => void;
}

/**
 * Each key serves three times: it picks the picture, picks the label from the texts and is the
 * React key. A new side therefore needs the same name in CardPictures and in the texts. The const
 * assertion keeps the literal types that these lookups need.
 */
const sides = [
  ['front', '__IdCardDetailFrontThumbnail__'],
  ['back', '__IdCardDetailBackThumbnail__'],
] as const;

/** Both sides of the card, to compare with what was read. */
export function CardPicturesSection({ pictures, onReload, onRetake }: CardPicturesSectionProps) {
  const l10n = useL10n(L10nTiroInnovatrics);
  const { success, grey7 } = useColorTheme();
  return (
    <>
      <SectionHeading
        title={l10n.idDocument}
        button={
          <HeadingButton text={l10n.edit} onPressed={onRetake} testID="__idCardDetailThumbnailEditButton__" />
        }
      />
      <View style={styles.section}>
        <View style={styles.row}>
          <SarvoIcon name="checkmark_circle_outline" color={success} />
          <SarvoText.body2>{l10n.idDocumentCapture}</SarvoText.body2>
        </View>
        <SarvoText.body2>{l10n.detailsMatch}</SarvoText.body2>
        <View style={styles.row}>
          {sides.map(([side, testID]) => (
            <View key={side} style={styles.side} testID={testID}>
              <View style={[styles.picture, { backgroundColor: grey7 }]}>
                {pictures[side] !== undefined && <Photo picture={pictures[side]} label={l10n[side]} />}
              </View>
              <SarvoText.body2 textAlign="center">{l10n[side]}</SarvoText.body2>
            </View>
          ))}
        </View>
        {pictures.hasFailed && (
          <View style={styles.row}>
            <SarvoText.body2 style={styles.notice}>{l10n.picturesNotLoaded}</SarvoText.body2>
            <TertiaryButton
              text={l10n.tryAgain}
              onPressed={onReload}
              testID="__idCardDetailThumbnailReloadButton__"
            />
          </View>
        )}
      </View>
    </>
  );
}

/**
 * The picture's height follows from its width, so an empty side takes as much room as a loaded
 * one: at the full 240 wide it is 240 / 1.586, about 151 high.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.m, padding: spacing.m, paddingTop: 0, paddingBottom: spacing.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  notice: { flex: 1 },
  side: { flex: 1, maxWidth: 240, gap: spacing.xs },
  picture: { aspectRatio: 1.586, overflow: 'hidden', borderRadius: radius.m },
});
