/*
 * Shows the selfie with a button to use it and one to take another. While the cubit is processing,
 * a waiting screen replaces the whole page, so neither button can be pressed again meanwhile. The
 * picture and its quality are looked at separately: the quality decides about confirming, the
 * picture about the heading and what the frame shows.
 */
import { StyleSheet, View } from 'react-native';
import { Photo, RoundFrame } from 'sarvo_camera/parts';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, PrimaryButton, SecondaryButton } from 'sarvo_ui';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import type { SelfieState } from '../../application/selfie/SelfieCubit.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { CapturePage } from '../shared/CapturePage.tsx';
import { drawn } from '../shared/pictures.ts';

interface SelfiePreviewProps {
  readonly state: SelfieState;
  readonly countryCode: InnovatricsSelfieArguments['countryCode'];
  readonly onConfirm: () => void;
  readonly onRetake: () => void;
}

/** The customer looks at the selfie before anybody else does. */
export function SelfiePreview({ state, countryCode, onConfirm, onRetake }: SelfiePreviewProps) {
  // Any quality but 'good' leaves the confirm button without a handler, and 'poor' also adds the
  // advice under the heading. A selfie of good quality whose picture is undefined can still be
  // confirmed; the heading then says it wasn't loaded. Retaking is possible in each of these
  // cases.
  const { picture, quality, isProcessing } = state;
  const l10n = useL10n(L10nTiroInnovatrics);
  const isVn = countryCode === 'vn';
  // Stands after useL10n, because hooks must run on every render, also on those that show the
  // waiting screen.
  if (isProcessing) return <SarvoScaffold body={<WaitingScreen title={l10n.loadingTitle} />} />;
  return (
    <CapturePage
      title={isVn ? l10n.ekycHeaderSelfie : l10n.selfie}
      testID="__selfiePreviewScreen__"
      appBarTestID="__selfiePreviewAppBar__"
      primaryButton={
        <PrimaryButton
          text={isVn ? l10n.usePhoto : l10n.confirmId}
          onPressed={quality === 'good' ? onConfirm : undefined}
          testID="__selfiePreviewConfirmButton__"
        />
      }
      secondaryButton={
        <SecondaryButton text={l10n.retakeId} onPressed={onRetake} testID="__selfiePreviewRetakeButton__" />
      }
    >
      <MainHeading
        title={picture === undefined ? l10n.selfieNotLoaded : l10n.selfieInstructionPreview}
        subtitle={quality === 'poor' ? l10n.selfieInstructionShortDescription : undefined}
        centerAlign
      />
      <RoundFrame>
        {picture === undefined ? (
          <View style={styles.standIn}>{drawn('selfie', 148)}</View>
        ) : (
          <Photo picture={picture} label={l10n.selfie} />
        )}
      </RoundFrame>
    </CapturePage>
  );
}

/**
 * Fills the frame, so that the smaller drawing sits in its middle.
 */
const styles = StyleSheet.create({
  standIn: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
