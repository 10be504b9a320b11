import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useBackGuard, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  HorizontalButtonsLayout,
  PrimaryButton,
  SarvoIcon,
  SarvoText,
  SectionHeading,
  spacing,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { trackCard } from '../../infrastructure/cards/trackCard.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

/** What to look out for, before the camera opens. */
export function CardInstruction({ onContinue }: { readonly onContinue: () => void }) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroInnovatrics);
  useOnOpened(() => trackCard(di, 'instructionView'));
  useBackGuard(() => {
    trackCard(di, 'instructionExit');
    return true;
  });
  const rules = [
    ['id_approved', l10n.idCardCenterImage],
    ['id_no_corners', l10n.idCardMissingCorner],
    ['id_blurry', l10n.idCardAvoidBlur],
  ] as const;
  return (
    <SarvoScaffold
      testID="__idCardInstructionScreenVN__"
      appBar={<SarvoAppBar title={l10n.idCardVn} testID="__idCardInstructionAppBar__" />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              <View style={styles.sides}>
                <Picture name="id_front" size={84} />
                <SarvoIcon name="arrow_forward_outline" />
                <Picture name="id_back" size={84} />
              </View>
              <SarvoText.body2 textAlign="center">{l10n.idCardInstructionShortDescription}</SarvoText.body2>
              <View style={styles.rules}>
                <SectionHeading title={l10n.idCardInstructionSubheading} />
                {rules.map(([name, text]) => (
                  <View key={name} style={styles.rule}>
                    <Picture name={name} size={56} />
                    <SarvoText.subtitle1 style={styles.text}>{text}</SarvoText.subtitle1>
                  </View>
                ))}
              </View>
            </View>
          }
          footer={
            <HorizontalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={l10n.idCardInstructionButtonVn}
                  onPressed={() => {
                    trackCard(di, 'instructionClick');
                    onContinue();
                  }}
                  testID="__idCardInstructionContinueButton__"
                />
              }
            />
          }
        />
      }
    />
  );
}

function Picture({ name, size }: { readonly name: string; readonly size: number }) {
  return (
    <AssetSvgImage package="tiro_innovatrics" name={`assets/svg/${name}.svg`} width={size} height={size} />
  );
}

const widest = 480;

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.l, padding: spacing.m },
  sides: {
    width: '100%',
    maxWidth: widest,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  rules: { width: '100%', maxWidth: widest, gap: spacing.m },
  rule: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, paddingHorizontal: spacing.m },
  text: { flex: 1 },
});
