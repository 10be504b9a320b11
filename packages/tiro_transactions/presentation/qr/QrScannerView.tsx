/*
 * Stacks the scanner's layers: the camera picture at the back, the darkened frame with its hint
 * over it, and the guide last. Later children cover earlier ones, so their order matters. The
 * camera comes in as a ready node, which leaves the view free of scanning logic.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { ScanningGuide } from './ScanningGuide.tsx';
import { ScanWindow } from './ScanWindow.tsx';

interface QrScannerViewProps {
  /** What the camera sees. */
  readonly camera: ReactNode;
  readonly isLoading: boolean;
  readonly onGuideMoved: () => void;
}

export function QrScannerView({ camera, isLoading, onGuideMoved }: QrScannerViewProps) {
  const l10n = useL10n(L10nTiroTransactions);
  return (
    <SarvoScaffold
      isFullBleed
      testID="__qrScannerScaffold__"
      appBar={<SarvoAppBar title={l10n.scanQr} testID="__qrScannerAppbar__" />}
      body={
        <ProgressContainer isLoading={isLoading} keepContentVisible>
          <View style={styles.camera} testID="__scannerPreview__">
            {camera}
          </View>
          <ScanWindow hint={l10n.qrScanLineUp} />
          <ScanningGuide onMoved={onGuideMoved} />
        </ProgressContainer>
      }
    />
  );
}

/**
 * Black fills the area whenever no camera is passed in, for instance while another screen lies on
 * top.
 */
const styles = StyleSheet.create({
  camera: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
});
