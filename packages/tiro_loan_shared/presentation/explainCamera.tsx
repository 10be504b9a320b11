/*
 * Stands between the customer and the camera: one async function looks up the permission and,
 * unless it is granted, shows a bottom sheet and waits for the answer. It does not ask for the
 * permission itself, so `true` after the sheet means only that the customer pressed the button.
 */
import './pictures.ts';
import { IPermissionsService } from 'kub_platform';
import { StyleSheet, View } from 'react-native';
import type { SarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, FooterButton, MainHeading, SarvoText, showSarvoBottomSheet, spacing } from 'sarvo_ui';
import { trackingOf } from 'tiro_tracking';
import { type SharedLoanEvent, sharedLoanEvents } from '../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../l10n/L10nTiroLoanShared.ts';

interface ExplanationEvents {
  readonly view: SharedLoanEvent;
  /** The customer goes on. */
  readonly click: SharedLoanEvent | undefined;
}

/** Whoever has not allowed the camera hears first what it is for. Gives whether they go on. */
export async function explainCamera(
  { di, navigator }: SarvoCore,
  { view, click }: ExplanationEvents,
): Promise<boolean> {
  // With the permission granted there is no sheet, and neither event is tracked.
  if ((await di.get(IPermissionsService).getStatus('camera')) === 'granted') return true;
  const { track } = trackingOf(di, sharedLoanEvents);
  track(view);
  // Only the button closes the sheet with `true`. A sheet that goes away without that value counts
  // as a no.
  const goesOn = await showSarvoBottomSheet<true>(navigator, ({ close }) => (
    <Explanation onContinue={() => close(true)} />
  ));
  if (!goesOn) return false;
  // Tracked only for those who go on, and only if the caller has named an event for it.
  if (click) track(click);
  return true;
}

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
