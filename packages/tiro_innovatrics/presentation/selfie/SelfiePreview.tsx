import { Image, StyleSheet, View } from 'react-native';
import { RoundFrame } from 'sarvo_camera/parts';
import { useL10n } from 'sarvo_l10n';
import { HorizontalButtonsLayout, MainHeading, PrimaryButton, SecondaryButton, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow, WaitingScreen } from 'sarvo_ui_components';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import type { SelfieState } from '../../application/SelfieCubit.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

interface SelfiePreviewProps {
  readonly state: SelfieState;
  readonly countryCode: InnovatricsSelfieArguments['countryCode'];
  readonly onConfirm: () => void;
  readonly onRetake: () => void;
}

/** The customer looks at the selfie before anybody else does. */
export function SelfiePreview({ state, countryCode, onConfirm, onRetake }: SelfiePreviewProps) {
  const { picture, quality, isProcessing } = state;
  const l10n = useL10n(L10nTiroInnovatrics);
  const isVn = countryCode === 'vn';
  if (isProcessing) return <SarvoScaffold body={<WaitingScreen title={l10n.loadingTitle} />} />;
  return (
    <SarvoScaffold
      testID="__selfiePreviewScreen__"
      appBar={
        <SarvoAppBar title={isVn ? l10n.ekycHeaderSelfie : l10n.selfie} testID="__selfiePreviewAppBar__" />
      }
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              <MainHeading
                title={l10n.selfieInstructionPreview}
                subtitle={quality === 'poor' ? l10n.selfieInstructionShortDescription : undefined}
                centerAlign
              />
              <RoundFrame>
                {picture !== undefined && (
                  <Image
                    source={{ uri: picture }}
                    aria-label={l10n.selfie}
                    resizeMode="cover"
                    style={StyleSheet.absoluteFill}
                  />
                )}
              </RoundFrame>
            </View>
          }
          footer={
            <HorizontalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={isVn ? l10n.usePhoto : l10n.confirmId}
                  onPressed={quality === 'good' ? onConfirm : undefined}
                  testID="__selfiePreviewConfirmButton__"
                />
              }
              secondaryButton={
                <SecondaryButton
                  text={l10n.retakeId}
                  onPressed={onRetake}
                  testID="__selfiePreviewRetakeButton__"
                />
              }
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.l, padding: spacing.m },
});
