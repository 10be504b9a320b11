/*
 * Shows both sides of a card and three pieces of advice on photographing it, with one button to go
 * on. The page keeps no state: the document only gives its name to the heading, and the caller
 * decides in onContinue what follows. Opening the page, turning back and going on are each
 * tracked.
 */
import { StyleSheet, View } from 'react-native';
import { useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, SarvoIcon, SarvoText } from 'sarvo_ui';
import type { DocumentTypeItem } from '../../domain/cards/CardReading.ts';
import { trackCard } from '../../infrastructure/trackCapture.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { Advice } from '../shared/Advice.tsx';
import { CapturePage } from '../shared/CapturePage.tsx';
import { drawn } from '../shared/pictures.ts';

interface CardInstructionProps {
  /**
   * Without a document, or without a name on it, the heading falls back on the general text for an
   * identity card.
   */
  readonly document: DocumentTypeItem | undefined;
  readonly onContinue: () => void;
}

/** What to look out for, before the camera opens. */
export function CardInstruction({ document, onContinue }: CardInstructionProps) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroInnovatrics);
  useOnOpened(() => trackCard(di, 'instructionView'));
  // Only a signature has a name for this event; in a loan application trackCard drops it. Going on
  // with the button is reported as instructionClick instead.
  useOnTurnedBack(() => trackCard(di, 'instructionExit'));
  return (
    <CapturePage
      title={l10n.idCardVn}
      testID="__idCardInstructionScreenVN__"
      appBarTestID="__idCardInstructionAppBar__"
      primaryButton={
        <PrimaryButton
          text={l10n.idCardInstructionButtonVn}
          onPressed={() => {
            // Reported first, while this page is still the one on show.
            trackCard(di, 'instructionClick');
            onContinue();
          }}
          testID="__idCardInstructionContinueButton__"
        />
      }
    >
      <View style={styles.sides}>
        {drawn('id_front', 84)}
        <SarvoIcon name="arrow_forward_outline" />
        {drawn('id_back', 84)}
      </View>
      <SarvoText.body2 textAlign="center">{l10n.idCardInstructionShortDescription}</SarvoText.body2>
      <Advice
        title={l10n.idCardInstructionSubheading.replaceAll('XXX', document?.documentName ?? l10n.idCard)}
        items={[
          ['id_approved', l10n.idCardCenterImage],
          ['id_no_corners', l10n.idCardMissingCorner],
          ['id_blurry', l10n.idCardAvoidBlur],
        ]}
      />
    </CapturePage>
  );
}

/**
 * The width limit keeps the two drawings and the arrow near each other on a wide screen.
 */
const styles = StyleSheet.create({
  sides: {
    width: '100%',
    maxWidth: 480,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
