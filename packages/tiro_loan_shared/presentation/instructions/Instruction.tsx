import '../pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  HorizontalButtonsLayout,
  MainHeading,
  PrimaryButton,
  spacing,
  UnorderedList,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

interface InstructionProps {
  readonly image: 'id_card' | 'selfie';
  readonly title: string;
  readonly description: string;
  /** In one text, each up to a full stop. */
  readonly tips: string;
  readonly button: string;
  readonly onPressed: () => void;
  readonly testID: string;
  readonly appBarTestID?: string;
  readonly buttonTestID?: string;
}

/** What to look out for, before the camera opens. */
export function Instruction(props: InstructionProps) {
  const { instruction } = useL10n(L10nTiroLoanShared);
  const tips = props.tips.split('.').filter((tip) => tip.trim() !== '');
  return (
    <SarvoScaffold
      testID={props.testID}
      appBar={<SarvoAppBar title={instruction} testID={props.appBarTestID} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              <AssetSvgImage
                package="tiro_loan_shared"
                name={`assets/svg/${props.image}.svg`}
                width={148}
                height={148}
              />
              <MainHeading title={props.title} subtitle={props.description.trim()} centerAlign />
              <View style={styles.tips}>
                <UnorderedList items={tips} />
              </View>
            </View>
          }
          footer={
            <HorizontalButtonsLayout
              primaryButton={
                <PrimaryButton text={props.button} onPressed={props.onPressed} testID={props.buttonTestID} />
              }
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.m },
  tips: { alignSelf: 'stretch', paddingHorizontal: spacing.l },
});
