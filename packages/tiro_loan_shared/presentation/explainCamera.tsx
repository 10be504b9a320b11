import './pictures.ts';
import { IPermissionsService } from 'kub_platform';
import { StyleSheet, View } from 'react-native';
import type { SarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { AssetSvgImage, FooterButton, MainHeading, SarvoText, showSarvoBottomSheet, spacing } from 'sarvo_ui';
import { trackingOf } from 'tiro_tracking';
import { sharedLoanEvents, signatureJourney } from '../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../l10n/L10nTiroLoanShared.ts';

/** Whoever has not allowed the camera hears first what it is for. Gives whether they go on. */
export async function explainCamera(
  { di, navigator }: SarvoCore,
  purpose: 'idCard' | 'selfie',
): Promise<boolean> {
  if ((await di.get(IPermissionsService).getStatus('camera')) === 'granted') return true;
  const { track } = trackingOf(di, sharedLoanEvents);
  const isSigning = di.get(GlobalTrackingProperties).journeyType === signatureJourney;
  track(isSigning ? 'externalSignatureCameraPermissionView' : askedFor[purpose]);
  const goesOn = await showSarvoBottomSheet<true>(navigator, ({ close }) => (
    <Explanation onContinue={() => close(true)} />
  ));
  if (!goesOn) return false;
  if (isSigning) track('externalSignatureCameraPermissionClick');
  return true;
}

const askedFor = {
  idCard: 'loanOriginationIdCardPagePermissionsView',
  selfie: 'loanOriginationSelfiePageView',
} as const;

function Explanation({ onContinue }: { readonly onContinue: () => void }) {
  const l10n = useL10n(L10nTiroLoanShared);
  return (
    <View>
      <View style={styles.content}>
        <AssetSvgImage
          package="tiro_loan_shared"
          name="assets/svg/camera_access.svg"
          width={100}
          height={100}
        />
        <MainHeading title={l10n.grantAccess} centerAlign />
        <SarvoText.body2>{l10n.cameraPermissionDescription}</SarvoText.body2>
      </View>
      <FooterButton text={l10n.viewPermissions} onPressed={onContinue} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing.m, padding: spacing.m },
});
