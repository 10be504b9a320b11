import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useBackGuard, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  HorizontalButtonsLayout,
  MainHeading,
  PrimaryButton,
  SarvoText,
  SectionHeading,
  spacing,
  UnorderedList,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import { trackSelfie } from '../../infrastructure/trackSelfie.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

interface SelfieInstructionProps {
  readonly countryCode: InnovatricsSelfieArguments['countryCode'];
  readonly onContinue: () => void;
}

/** What to look out for, before the camera opens. */
export function SelfieInstruction({ countryCode, onContinue }: SelfieInstructionProps) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroInnovatrics);
  const isVn = countryCode === 'vn';
  useOnOpened(() => trackSelfie(di, 'instructionView'));
  useBackGuard(() => {
    trackSelfie(di, 'instructionExit');
    return true;
  });
  return (
    <SarvoScaffold
      testID={isVn ? '__selfieInstructionScreenVN__' : '__selfieInstructionScreen__'}
      appBar={
        <SarvoAppBar title={isVn ? l10n.selfieVn : l10n.instruction} testID="__selfieInstructionAppBar__" />
      }
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              <Picture name="selfie" size={148} />
              {isVn ? <VnAdvice /> : <UniversalAdvice />}
            </View>
          }
          footer={
            <HorizontalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={l10n.selfieInstructionButton}
                  onPressed={onContinue}
                  testID="__selfieInstructionButton__"
                />
              }
            />
          }
        />
      }
    />
  );
}

function VnAdvice() {
  const l10n = useL10n(L10nTiroInnovatrics);
  const advice = [
    ['no_sunglasses', l10n.selfieInstructionGlasses],
    ['no_facemask', l10n.selfieInstructionFacemask],
    ['no_cap', l10n.selfieInstructionCap],
  ] as const;
  return (
    <>
      <SarvoText.body2 textAlign="center">{l10n.selfieInstructionShortDescription}</SarvoText.body2>
      <View style={styles.advice}>
        <SectionHeading title={l10n.selfieInstructionSubheading} />
        {advice.map(([name, text]) => (
          <View key={name} style={styles.row}>
            <Picture name={name} size={56} />
            <SarvoText.subtitle1 style={styles.text}>{text}</SarvoText.subtitle1>
          </View>
        ))}
      </View>
    </>
  );
}

function UniversalAdvice() {
  const l10n = useL10n(L10nTiroInnovatrics);
  return (
    <>
      <MainHeading
        title={l10n.selfieInstruction}
        subtitle={l10n.selfieInstructionDescription.trim()}
        centerAlign
      />
      <View style={styles.advice}>
        <UnorderedList items={l10n.selfieInstructionDescriptionList.split('&')} />
      </View>
    </>
  );
}

function Picture({ name, size }: { readonly name: string; readonly size: number }) {
  return (
    <AssetSvgImage package="tiro_innovatrics" name={`assets/svg/${name}.svg`} width={size} height={size} />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.l, padding: spacing.m },
  advice: { alignSelf: 'stretch', gap: spacing.m, paddingHorizontal: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  text: { flex: 1 },
});
