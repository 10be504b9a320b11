/*
 * Shows a banner that customers tap to have their loan applications looked at again. The component
 * checks a feature flag and leaves the rest to Banner, which creates the cubit and connects it to
 * the user stream, the applications API and the pending actions bloc. A tap calls refresh on the
 * cubit; its state then decides between the sync icon and a spinner, and a failure brings up a
 * toast.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { hasLostConnection, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PendingActionsBlocToken, PendingActionsEvent } from 'sarvo_shared';
import { Logger, useFeatureFlag } from 'sarvo_shared_core';
import { argb, SarvoIcon, SarvoProgressIndicator, SarvoText, showToast, spacing, touchSize } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { ApplicationsApi } from 'selfcareapi/contracts';
import { HomeEventsToken } from 'tiro_home_core';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { PendingActionsManualRefreshCubit } from './PendingActionsManualRefreshCubit.ts';

const warning = argb(0xffe1861b);

/** A dashboard block: news of the customer's loan applications, on request. */
export function PendingActionsManualRefresh() {
  // The flag is checked outside Banner, so while it is off no cubit is created and no user stream
  // is subscribed to.
  return useFeatureFlag('us_67821_pending_actions_manual_refresh') ? <Banner /> : null;
}

function Banner() {
  const { di } = useSarvoCore();
  const cubit = useOwnBloc(
    () =>
      new PendingActionsManualRefreshCubit({
        customer: di.get(HomeEventsToken).customer,
        // The API is looked up when the refresh runs, not when the banner first appears.
        refreshApplications: () => di.get(ApplicationsApi).applicationsRefreshPost(),
        // The pending actions live in another bloc, so the cubit can only ask that bloc to load
        // them again.
        reloadPendingActions: () => di.get(PendingActionsBlocToken).add(PendingActionsEvent.load()),
        logger: di.get(Logger),
      }),
  );
  const { state, currentUser } = useBloc(cubit);
  const l10n = useL10n(L10nTiroSelfService);
  const { checkYourInternet } = useL10n(L10nSarvoUi);
  useBlocListener(cubit, (previous, next) => {
    // The change of state is compared because the cubit also emits when the user changes. Without
    // this, a new user after a failure would bring up the same toast again. A second failed try
    // does show one, since the state passes through 'isLoading' in between.
    const hasFailed = next.state === 'isUnexpectedError' && next.state !== previous.state;
    if (!hasFailed) return;
    showToast(hasLostConnection() ? checkYourInternet : l10n.weAreFacingTechnicalIssues, { isFailure: true });
  });
  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render. A user who is not known yet also gets no banner.
  if (currentUser?.signOnState !== 'client') return null;
  // The banner stays pressable while loading; the cubit ignores the extra taps.
  const isLoading = state === 'isLoading';
  return (
    <View style={styles.block}>
      <Pressable
        role="button"
        aria-busy={isLoading}
        onPress={() => void cubit.refresh()}
        style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
      >
        <SarvoIcon name="information_circle_outline" size={16} color={warning} />
        <SarvoText.body2 maxLines={2} style={styles.text}>
          {l10n.tapLoanApplicationUpdate}
        </SarvoText.body2>
        {isLoading ? (
          <SarvoProgressIndicator width={18} height={18} strokeWidth={2} color={warning} />
        ) : (
          <SarvoIcon name="sync_outline" size={18} color={warning} />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: spacing.m },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: touchSize,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: argb(0xfffff3e0),
  },
  pressed: { opacity: 0.7 },
  text: { flex: 1 },
});
