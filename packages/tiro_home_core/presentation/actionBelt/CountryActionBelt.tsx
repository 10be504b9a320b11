/*
 * Draws the row of quick actions on the dashboard. Items come either from the back-end's widgets
 * or from the app's `itemsBuilder`; both take the shape of `ActionBeltItemConfig`, are filtered by
 * flag and become belt items that report when they are seen and tapped. While the bloc loads,
 * placeholders take their place, and a missing belt gives way to a block with a retry button.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useSarvoCore } from 'sarvo_core';
import type { FeatureFlagKey } from 'sarvo_shared_core';
import { ActionBelt, actionBeltLoadingItems, type IActionBeltItem, spacing } from 'sarvo_ui';
import { BrokenBlock, CircularIconButton } from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';
import { TiroVisibilityDetector } from 'tiro_tracking';
import { ActionBeltBlocToken, isBeltMissing } from '../../application/actionBelt/ActionBeltBloc.ts';
import { HomeBlocToken } from '../../application/home/HomeBloc.ts';
import { HomeEvent } from '../../application/home/HomeState.ts';
import type { ActionBeltItemConfig, ActionBeltItemsBuilder } from '../../domain/ActionBeltItemConfig.ts';
import type { UserActionBeltWidget } from '../../domain/dashboard.ts';
import { useFlags } from '../useFlags.ts';
import { useBeltTracking } from './useBeltTracking.ts';

/** The back-end may name flags that this app doesn't list. */
const flagOf = ({ featureFlagName }: UserActionBeltWidget) => featureFlagName as FeatureFlagKey | undefined;

/** The dashboard's quick actions: the app's own, or complete ones of the back-end. */
export function CountryActionBelt({ itemsBuilder }: { readonly itemsBuilder: ActionBeltItemsBuilder }) {
  const core = useSarvoCore();
  const state = useBloc(useDependency(ActionBeltBlocToken));
  const { isLoading, user, widgets, actionBeltWidgets } = state;
  // Needed for the retry alone, which refreshes the whole home and not just the belt.
  const home = useDependency(HomeBlocToken);
  const ownFlags = actionBeltWidgets?.flatMap((widget) => flagOf(widget) ?? []) ?? [];
  // The flags of both sources are asked for in one call, since the number of widgets can change
  // between renders and a hook can't be called per widget.
  const isOn = useFlags([...itemsBuilder.featureFlags, ...ownFlags]);
  const tracking = useBeltTracking();
  const links = useDependency(IDeeplinkService);

  // `trackingLabel` becomes the item's ID and so part of its test ID and tracking labels: `loans`
  // gives `__actionBeltItem_loans`, `other_services_loans` and `action_belt_loans`.
  const toConfig = (widget: UserActionBeltWidget): ActionBeltItemConfig => ({
    label: widget.title ?? '',
    actionId: widget.trackingLabel ?? '',
    iconUrl: widget.iconUrl,
    badge: widget.badge,
    featureFlagName: flagOf(widget),
    // A widget without an address can still be tapped: the tap is tracked in `toItem`, but nothing
    // opens.
    onTap: () => {
      if (widget.actionUrl) void links.deeplinkOrLaunch(widget.actionUrl, widget.title);
    },
  });
  const toItem = (item: ActionBeltItemConfig): IActionBeltItem => ({
    id: item.actionId,
    label: item.label,
    icon: item.icon,
    imageUrl: item.iconUrl,
    badge: item.badge,
    onPressed: item.onTap,
    testID: `__actionBeltItem_${item.actionId}`,
    child: (
      <View style={styles.item}>
        <TiroVisibilityDetector whole={0.9} onVisible={() => tracking.viewItem(item.actionId)}>
          <CircularIconButton
            icon={item.icon}
            imageUrl={item.iconUrl}
            badge={item.badge}
            label={item.label}
            onTap={() => {
              // Tracked before the action runs, as the action may lead away from the dashboard.
              tracking.clickItem(item.actionId);
              item.onTap();
            }}
            testID={`__actionBeltItem_${item.actionId}`}
          />
        </TiroVisibilityDetector>
      </View>
    ),
  });

  // Other blocks take no room when they fail: it is here that the customer learns of it.
  if (isBeltMissing(state)) return <BrokenBlock onRetry={() => home.add(HomeEvent.refresh())} />;
  // The sources are never mixed. An empty list from the back-end still counts as its answer and
  // gives an empty belt; the builder steps in only when there is no list.
  const configs = actionBeltWidgets?.map(toConfig) ?? itemsBuilder.build({ core, user, isOn }, widgets);
  // An item without a flag is shown; one with a flag needs it to be on, whichever source it came
  // from.
  const shown = configs.filter(({ featureFlagName }) => !featureFlagName || isOn(featureFlagName));
  return (
    <TiroVisibilityDetector onVisible={tracking.viewBelt}>
      <View style={styles.belt} testID="__homeScreenActionBelt__">
        <ActionBelt
          items={isLoading ? actionBeltLoadingItems : shown.map(toItem)}
          minItemWidth={80}
          fixedWidthItems
        />
      </View>
    </TiroVisibilityDetector>
  );
}

const styles = StyleSheet.create({
  belt: { paddingBottom: spacing.m },
  // Neighbours stand at equal distances, however long their captions are.
  item: { flex: 1, alignItems: 'center' },
});
