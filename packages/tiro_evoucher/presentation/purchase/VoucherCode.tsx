/*
 * Shows the voucher code with its validity and lets the customer copy it or, behind a feature
 * flag, save it as a picture. Saving hands the drawn box and its texts to saveCode, and a toast
 * tells how it ended. The submission around it gives the button its loading state.
 */
import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { Submission, useBloc } from 'sarvo_bloc';
import { useDependency, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Logger, mediumDate, useFeatureFlag } from 'sarvo_shared_core';
import {
  chipThemes,
  Figure,
  radius,
  SarvoText,
  SimpleChip,
  showToast,
  spacing,
  TertiaryButton,
  useColorTheme,
} from 'sarvo_ui';
import { CopyButton } from 'sarvo_ui_components';
import type { EVoucherPurchased } from '../../domain/EVoucher.ts';
import { saveCode } from '../../infrastructure/saveCode';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';

interface VoucherCodeProps {
  readonly purchased: EVoucherPurchased;
}

/** What the customer shows at the till. */
export function VoucherCode({ purchased }: VoucherCodeProps) {
  const l10n = useL10n(L10nTiroEvoucher);
  const { backgroundBlue, textSecondary } = useColorTheme();
  const logger = useDependency(Logger);
  const canSave = useFeatureFlag('us_88974_screenshot_voucher_code');
  // Points at the box around the code, which is what saveCode gets as its area. The box is marked
  // as not collapsable, because Android may otherwise flatten the view away and leave the ref
  // without a native view.
  const area = useRef<ViewInstance>(null);
  const { product, code, validTo, isExpired } = purchased;
  // Made once for both the box and the saved lines, so the two can't differ.
  const validity = l10n.tiroEvoucherValidUntil(mediumDate(validTo));
  const saving = useOwnBloc(
    () =>
      new Submission(async () => {
        // A failure is caught here, logged and told to the customer, so it doesn't leave the
        // submission as an error.
        try {
          // The area and the plain lines go along together, so the content is there both as a view
          // and as text.
          const isSaved = await saveCode({ area, lines: [product.name, code, validity] });
          // A false result shows no toast at all: it counts as neither saved nor failed.
          if (isSaved) showToast(L10nTiroEvoucher.tiroEvoucherPaymentSummaryDetailsSavedSuccessfully);
        } catch (error) {
          logger.e('The code of a voucher could not be saved as a picture', error);
          showToast(L10nTiroEvoucher.tiroEvoucherPaymentSummaryDetailsSavedFailed, { isFailure: true });
        }
      }),
  );
  // Only the save button waits; the code can still be read and copied meanwhile.
  const { isLoading } = useBloc(saving);
  return (
    <>
      <View ref={area} collapsable={false} style={[styles.box, { backgroundColor: backgroundBlue }]}>
        <SarvoText.caption1 color={textSecondary}>
          {l10n.tiroEvoucherPaymentSummaryDetailsYourVoucherCode}
        </SarvoText.caption1>
        <View style={styles.code}>
          <View style={styles.figure}>
            <Figure size="header5" testID="__voucherCode__">
              {code}
            </Figure>
          </View>
          <CopyButton label={l10n.tiroEvoucherPaymentSummaryDetailsYourVoucherCode} text={code} isSecret />
        </View>
        <SarvoText.body2>{validity}</SarvoText.body2>
        {isExpired && <SimpleChip theme={chipThemes.grey} label={l10n.tiroEvoucherMyVoucherExpired} />}
      </View>
      {canSave && (
        <TertiaryButton
          text={l10n.tiroEvoucherPaymentSummaryDetailsSaveCodeAsScreenshot}
          icon="download_outline"
          isLoading={isLoading}
          onPressed={() => void saving.submit()}
          testID="__saveCodeButton__"
        />
      )}
    </>
  );
}

/**
 * The figure takes all the width that is left, which keeps the copy button at the end of the row
 * however short the code is.
 */
const styles = StyleSheet.create({
  box: { gap: spacing.xs, marginHorizontal: spacing.m, padding: spacing.m, borderRadius: radius.m },
  code: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  figure: { flex: 1 },
});
