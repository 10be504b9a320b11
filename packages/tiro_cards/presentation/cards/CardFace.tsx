/*
 * Draws a card with its number, CVV and expiry, either hidden or open. The one switch is secrets:
 * while it is undefined the face shows masked texts and no copy buttons, and once it is there all
 * three are filled in together. The card's state picks the background, and its chip status decides
 * on the chip and the lock. The face keeps no state of its own, so hiding the secrets again is up
 * to whoever passes them.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { formatDate, readDateTime } from 'sarvo_shared_core';
import { AssetSvgImage, radius, SarvoIcon, SarvoText, SimpleChip, useColorTheme } from 'sarvo_ui';
import { CopyButton } from 'sarvo_ui_components';
import { type CardInfo, cardChipStatusOf, cardStateOf } from '../../domain/CardInfo.ts';
import type { CardSecrets } from '../../domain/CardSecrets.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn } from '../pictures.ts';
import { inGroups, shownNumber } from './shownNumber.ts';
import { useCardChip } from './useCardChip.ts';

/**
 * The background picture and the card's style both take these sizes; a size changed in only one of
 * them would leave the picture cropped or short of the edge.
 */
export const cardWidth = 246;
export const cardHeight = 160;

interface CardFaceProps {
  readonly card: CardInfo;
  /** Of this card, while its holder sees them. */
  readonly secrets: CardSecrets | undefined;
  readonly onCopy: (copied: 'number' | 'cvv') => void;
}

/** A card as it lies before its holder. */
export function CardFace({ card, secrets, onCopy }: CardFaceProps) {
  const l10n = useL10n(L10nTiroCards);
  const { white } = useColorTheme();
  const chip = useCardChip(card);
  const ground = card.isVirtualCard ? 'virtualCard' : 'plasticCard';
  // Gives undefined without secrets, so React renders nothing in its place. isSecret marks the
  // copied text as confidential for CopyButton.
  const copyButton = (copied: 'number' | 'cvv', label: string) =>
    secrets && (
      <CopyButton
        label={label}
        text={secrets[copied]}
        isSecret
        color={white}
        onPressed={() => onCopy(copied)}
      />
    );
  // The date is read only while the secrets are shown. A validTo that yields no date falls back to
  // the hidden text, while one in March 2027 reads 03/27.
  const validTo = secrets && readDateTime(card.validTo);
  const expiry = validTo ? formatDate(validTo, 'MM/yy') : l10n.tiroCardsExpiredDateHidden;
  return (
    <View style={styles.card} testID="__cardFace__">
      <View style={StyleSheet.absoluteFill}>
        {drawn(cardStateOf(card) === 'active' ? ground : 'greyCard', cardWidth, cardHeight)}
      </View>
      <View style={styles.top}>
        <AssetSvgImage
          package="sarvo_ui_components"
          name="assets/logo/appbar_tarvel_logo.svg"
          height={24}
          color={white}
        />
        {chip && <SimpleChip {...chip} />}
      </View>
      <SarvoText.caption4 color={white}>{l10n.tiroCardsCardNumber.toUpperCase()}</SarvoText.caption4>
      <View style={styles.number} testID="__autoHiddenPanWidget__">
        <SarvoText.subtitle2 color={white} softwrap={false}>
          {secrets ? inGroups(secrets.number) : shownNumber(card)}
        </SarvoText.subtitle2>
        {copyButton('number', l10n.tiroCardsCardNumber)}
      </View>
      <View style={styles.cvv} testID="__autoHiddenCVVWidget__">
        <SarvoText.caption2 color={white}>
          {l10n.tiroCardsCardVccCvv(secrets?.cvv ?? l10n.tiroCardsPanCvvHidden)}
        </SarvoText.caption2>
        {copyButton('cvv', 'CVV')}
      </View>
      <SarvoText.caption2 color={white} testID="__autoHiddenCardExpiryWidget__">
        {l10n.tiroCardsCardVccExpiry(expiry).toUpperCase()}
      </SarvoText.caption2>
      <SarvoText.caption2 color={white} softwrap={false} style={styles.name}>
        {card.cardEmbossName.toUpperCase()}
      </SarvoText.caption2>
      {cardChipStatusOf(card) === 'blocked' && (
        <View style={styles.lock}>
          <SarvoIcon name="lock_closed_outline" size={24} color={white} />
        </View>
      )}
    </View>
  );
}

/**
 * Also the distance of the lock from the corner. The lock, 24 wide, thus begins 38 from the right
 * edge, and the name, with its margin of 32 inside this padding, ends at 46, which leaves 8
 * between them.
 */
const padding = 14;

const styles = StyleSheet.create({
  card: { width: cardWidth, height: cardHeight, padding, borderRadius: radius.m, overflow: 'hidden' },
  top: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  // As high as the buttons that come with number and CVV, which so move nothing and cover no text.
  number: { height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cvv: { height: 20, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { marginRight: 32 },
  lock: { position: 'absolute', right: padding, bottom: padding },
});
