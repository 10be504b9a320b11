/*
 * Tells the customer that the papers will be completed in person, and offers the way back to the
 * main screen. A feature flag picks between two screens: one with the shop, day and papers to
 * bring, drawn by ShopVisit, and a general one with a picture and two texts. Neither sends
 * anything to the form.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  ListDivider,
  MainHeading,
  type Motif,
  picture,
  SarvoText,
  SectionDivider,
  SectionHeading,
  SvgPicture,
  spacing,
} from 'sarvo_ui';
import { InfoScreen, Mascot } from 'sarvo_ui_components';
import type { Visit } from '../../domain/visit/Visit.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { dayOf } from '../shared/figures.ts';
import { SignatureAppBar } from '../shared/SignatureAppBar.tsx';

/**
 * The menu is off unless asked for, as visitElements does.
 */
interface VisitInformationProps extends Visit {
  readonly hasMenu?: boolean;
}

/** Somebody at the lender or in a shop completes the papers with the customer. */
export function VisitInformation({ hasMenu = false, ...visit }: VisitInformationProps) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const navigator = useNavigator();
  // Read on each render, so the screen follows the flag. With it off, the name, address and time
  // of the visit are not shown, even where they are known.
  const isInShop = useFeatureFlag('us_66940_pos_check_pick_up');
  const goHome = () => void navigator.toMainScreen();
  if (isInShop) {
    return (
      <InfoScreen
        appBar={<SignatureAppBar title={l10n.posCheckTitlePickup} hasMenu={hasMenu} />}
        primaryButtonText={l10n.goToHomepage}
        onPrimaryButtonPressed={goHome}
      >
        <ShopVisit {...visit} />
      </InfoScreen>
    );
  }
  return (
    <InfoScreen
      appBar={<SignatureAppBar title={l10n.posCheckScreenCaption} hasMenu={hasMenu} />}
      image="star4"
      title={l10n.posCheckTitle}
      subtitle={l10n.posCheckSubtitle}
      primaryButtonText={l10n.goToHomepage}
      onPrimaryButtonPressed={goHome}
    />
  );
}

/**
 * The details need both a name and a time. If either is missing or empty, only the picture and
 * heading remain, whatever the address says.
 */
export function ShopVisit({ posName, posAddress, posTime }: Visit) {
  const l10n = useL10n(L10nTiroLoanSignature);
  // Missing parts are dropped before joining, so a shop without an address gives the opening words
  // and its name, with no stray space at the end.
  const shop = [l10n.visitUsIn, posName, posAddress].filter(Boolean).join(' ');
  return (
    <View>
      <View style={styles.picture}>
        <Mascot pose="5star" size={156} />
      </View>
      <MainHeading title={l10n.continueToStore} subtitle={l10n.visitUs} centerAlign />
      {posName && posTime && (
        <>
          <SectionDivider />
          <SectionHeading title={l10n.important} />
          <Row motif="shop" text={shop} />
          <ListDivider />
          <Row motif="calendar" text={l10n.visitUsOn(dayOf(posTime))} />
          <ListDivider />
          <Row motif="idCard" text={l10n.bringValidIds} />
        </>
      )}
    </View>
  );
}

/**
 * The picture keeps its 32 by 32 size whatever the length of the text beside it.
 */
const Row = ({ motif, text }: { readonly motif: Motif; readonly text: string }) => (
  <View style={styles.row}>
    <SvgPicture markup={picture(motif)} width={32} height={32} fit="contain" />
    <SarvoText.body1 style={styles.text}>{text}</SarvoText.body1>
  </View>
);

/**
 * flex: 1 gives the text the width left beside the picture, so that a long address wraps within
 * the row.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center', padding: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  text: { flex: 1 },
});
