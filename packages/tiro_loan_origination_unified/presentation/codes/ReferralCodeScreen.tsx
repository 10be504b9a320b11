/*
 * Asks for a referral code, has it checked and closes with it once it is accepted. The state and
 * the check live in useCodeCheck; the screen draws that state and passes each edit to change. A
 * refused code keeps the screen open, with an error under the field.
 */
import { StyleSheet, View } from 'react-native';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, InputText, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { useCodeCheck } from './useCodeCheck.ts';

/** Who is in a shop enters the code of the employee who helps them. Closes with it. */
export function ReferralCodeScreen() {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { textSecondary } = useColorTheme();
  const tracking = loanTracking(useSarvoCore().di);
  const { close } = useEntry();
  // Because close is the callback for an accepted code, that code becomes the result of the
  // screen. While the code is empty or marked as refused, the button below has no handler and
  // cannot start a check.
  const { code, isRefused, isChecking, change, check } = useCodeCheck('', close);
  // The click is tracked before the answer is known, so refused codes count too. A retry from the
  // network dialog calls check directly and is not counted as another click.
  const confirm = () => {
    tracking.track('loanOriginationReferralCodeConfirmClick');
    check();
  };
  // The field limits the code to 30 characters but sets no pattern, so whether a code is right is
  // decided by the check alone.
  return (
    <SarvoScaffold
      testID="__referralCodePage__"
      appBar={<SarvoAppBar title={l10n.referralCode} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <View style={styles.texts}>
                <SarvoText.subtitle1 role="heading" aria-level={2}>
                  {l10n.referralCodeTitle}
                </SarvoText.subtitle1>
                <SarvoText.body2 color={textSecondary}>{l10n.referralCodeSubtitle}</SarvoText.body2>
              </View>
              <InputText
                testID="__referralCodeInput__"
                label={l10n.enterReferralCode}
                maxLength={30}
                isError={isRefused}
                helpText={isRefused ? l10n.invalidReferralCode : ''}
                onChanged={change}
              />
            </>
          }
          footer={
            <FooterButton
              text={l10n.confirm}
              isLoading={isChecking}
              onPressed={code && !isRefused ? confirm : undefined}
              testID="_referralCodeConfirmButton__"
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ texts: { gap: spacing.s, padding: spacing.m } });
