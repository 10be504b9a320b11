/*
 * Shows that the check failed and offers three ways on: closing this entry, asking for help, or
 * going to the main screen. Trying again starts nothing here. It closes the entry without a value,
 * and whoever opened the screen decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import { useEntry, useNavigator, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { accountCheckEvents } from '../infrastructure/accountCheckEvents.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';

/** Nobody could read the customer's statements. */
export function ErrorScreen() {
  const navigator = useNavigator();
  const { close } = useEntry();
  // The advice texts may bring a bullet of their own. The first one is taken out and the rest
  // trimmed before a new one is set, so '• Wait' and 'Wait' both show as '• Wait'.
  const l10n = useL10n(L10nTiroBankValidation);
  const { track } = useTracking(accountCheckEvents);
  // Tracked on opening and not while rendering, since a component can render many times.
  useOnOpened(() => track('loanOriginationbankVerificationFailedScreenView'));
  return (
    <InfoScreen
      testID="__bankValidationErrorScreen__"
      appBarTitle={l10n.bankValidation}
      leading="close"
      image="star1"
      title={l10n.cannotVerifyTxt}
      primaryButtonText={l10n.tryAgain}
      onPrimaryButtonPressed={() => close()}
      secondaryButtonText={l10n.tellUsTxt}
      onSecondaryButtonPressed={() => void navigator.pushTyped(Screens.ContactUsScreen)}
      tertiaryButtonText={l10n.gotohomeTxt}
      onTertiaryButtonPressed={() => {
        // Recorded before the navigation begins.
        track('loanOriginationbankVerificationFailedGoToHomePage');
        void navigator.toMainScreen();
      }}
    >
      <View style={styles.advice}>
        <SarvoText.subtitle2>{l10n.basicTrubleTxt}</SarvoText.subtitle2>
        {[l10n.resubmitTxt, l10n.ifIssuePersistTxt].map((advice) => (
          <SarvoText.body2 key={advice}>{`• ${advice.replace('•', '').trim()}`}</SarvoText.body2>
        ))}
      </View>
    </InfoScreen>
  );
}

const styles = StyleSheet.create({ advice: { gap: spacing.xs, padding: spacing.m } });
