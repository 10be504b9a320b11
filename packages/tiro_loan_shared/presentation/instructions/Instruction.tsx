/*
 * Draws one instruction page for two subjects and leaves to the caller what the button does. The
 * subject is the prefix of the localization keys, so 'selfie' reads selfieInstruction,
 * selfieInstructionButton and so on. The first import is there for its effect alone: it registers
 * the drawings under the package and asset names used here.
 */
import '../pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, MainHeading, PrimaryButton, spacing, UnorderedList } from 'sarvo_ui';
import { CapturePage } from 'tiro_innovatrics/parts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

interface InstructionProps {
  /**
   * Another subject would need its own set of localized texts and an entry in images, since both
   * are looked up by this value.
   */
  readonly subject: 'idCard' | 'selfie';
  readonly onPressed: () => void;
  readonly testID: string;
  readonly appBarTestID?: string;
  readonly buttonTestID?: string;
}

/** What to look out for, before the camera opens. */
export function Instruction({ subject, onPressed, buttonTestID, ...testIDs }: InstructionProps) {
  const l10n = useL10n(L10nTiroLoanShared);
  // Each up to a full stop.
  const tips = l10n[`${subject}InstructionDescriptionList`].split('.').filter((tip) => tip.trim() !== '');
  return (
    <CapturePage
      {...testIDs}
      title={l10n.instruction}
      primaryButton={
        <PrimaryButton
          text={l10n[`${subject}InstructionButton`]}
          onPressed={onPressed}
          testID={buttonTestID}
        />
      }
    >
      <AssetSvgImage
        package="tiro_loan_shared"
        name={`assets/svg/${images[subject]}.svg`}
        width={148}
        height={148}
      />
      <MainHeading
        title={l10n[`${subject}Instruction`]}
        subtitle={l10n[`${subject}InstructionDescription`].trim()}
        centerAlign
      />
      <View style={styles.tips}>
        <UnorderedList items={tips} />
      </View>
    </CapturePage>
  );
}

/**
 * Names without folder or extension; the path built from them, such as assets/svg/id_card.svg, is
 * a key registered in pictures.ts.
 */
const images = { idCard: 'id_card', selfie: 'selfie' } as const;

const styles = StyleSheet.create({ tips: { alignSelf: 'stretch', paddingHorizontal: spacing.s } });
