/*
 * Shows what to look out for before a selfie, with contents that depend on the country: 'vn' gets
 * advice with drawings, any other code a heading with a bulleted list. The page reports that it
 * was opened and that the customer turned back. It doesn't report the press on the button, so a
 * caller that wants it tracked does so in onContinue, as InnovatricsSelfieScreen does.
 */
import { StyleSheet, View } from 'react-native';
import { useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, PrimaryButton, SarvoText, spacing, UnorderedList } from 'sarvo_ui';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import { trackSelfie } from '../../infrastructure/trackCapture.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { Advice } from '../shared/Advice.tsx';
import { CapturePage } from '../shared/CapturePage.tsx';
import { drawn } from '../shared/pictures.ts';

interface SelfieInstructionProps {
  readonly countryCode: InnovatricsSelfieArguments['countryCode'];
  readonly onContinue: () => void;
}

/** What to look out for, before the camera opens. */
export function SelfieInstruction({ countryCode, onContinue }: SelfieInstructionProps) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroInnovatrics);
  // Decides the title, the test ID and the advice together. The buttons' text and the test IDs of
  // the bar and the button are the same for both.
  const isVn = countryCode === 'vn';
  useOnOpened(() => trackSelfie(di, 'instructionView'));
  useOnTurnedBack(() => trackSelfie(di, 'instructionExit'));
  return (
    <CapturePage
      title={isVn ? l10n.selfieVn : l10n.instruction}
      testID={isVn ? '__selfieInstructionScreenVN__' : '__selfieInstructionScreen__'}
      appBarTestID="__selfieInstructionAppBar__"
      primaryButton={
        <PrimaryButton
          text={l10n.selfieInstructionButton}
          onPressed={onContinue}
          testID="__selfieInstructionButton__"
        />
      }
    >
      {drawn('selfie', 148)}
      {isVn ? <VnAdvice /> : <UniversalAdvice />}
    </CapturePage>
  );
}

/**
 * Each picture name has a drawing of the same name registered in this folder's pictures.ts, so
 * renaming one means renaming the other.
 */
function VnAdvice() {
  const l10n = useL10n(L10nTiroInnovatrics);
  return (
    <>
      <SarvoText.body2 textAlign="center">{l10n.selfieInstructionShortDescription}</SarvoText.body2>
      <Advice
        title={l10n.selfieInstructionSubheading}
        items={[
          ['no_sunglasses', l10n.selfieInstructionGlasses],
          ['no_facemask', l10n.selfieInstructionFacemask],
          ['no_cap', l10n.selfieInstructionCap],
        ]}
      />
    </>
  );
}

/**
 * The list is one text with '&' between its items: 'a&b' gives two bullets, and a text without '&'
 * gives one. A translation can't use '&' inside an item, as it would be cut in two there, and
 * spaces around the sign stay in the items.
 */
function UniversalAdvice() {
  const l10n = useL10n(L10nTiroInnovatrics);
  return (
    <>
      <MainHeading
        title={l10n.selfieInstruction}
        subtitle={l10n.selfieInstructionDescription.trim()}
        centerAlign
      />
      <View style={styles.list}>
        <UnorderedList items={l10n.selfieInstructionDescriptionList.split('&')} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ list: { alignSelf: 'stretch', paddingHorizontal: spacing.s } });
