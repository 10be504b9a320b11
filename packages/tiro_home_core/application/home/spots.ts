/*
 * Turns one message, a record of strings, into events for home's state and events for analytics,
 * without changing anything itself. A loaded spot is handled first, and whatever else the message
 * says is added after it.
 */
import type { AnalyticsEvent } from 'sarvo_shared_core';
import { HomeEvent } from './HomeState.ts';

type TrackedEvent = Pick<AnalyticsEvent, 'event' | 'action' | 'label'>;

interface SpotReaction {
  readonly events: readonly HomeEvent[];
  readonly tracked: readonly TrackedEvent[];
}

/** What follows from a message of the marketing platform about one of its spots. */
export function eventsOfSpot(
  event: Readonly<Record<string, string>>,
  bannerState: Readonly<Record<string, boolean>>,
): SpotReaction {
  const loaded = event.spot_loaded;
  // Only a spot held as false counts: one that is already true was tracked before, and one without
  // an entry is not home's.
  const isNew = loaded !== undefined && bannerState[loaded] === false;
  const after = reactionTo(event, bannerState);
  if (!isNew) return after;
  const label = `sas_hero_banner_${loaded}`;
  return {
    events: [HomeEvent.setBannerState(loaded, true), ...after.events],
    tracked: [{ event: 'homeDashboardSasBannerView', action: 'view', label }, ...after.tracked],
  };
}

function reactionTo(
  event: Readonly<Record<string, string>>,
  bannerState: Readonly<Record<string, boolean>>,
): SpotReaction {
  const { spot_default_loaded: unfilled, spot_failed: failed, url, spot_id: spot } = event;
  // Wins over a failure or an address in the same message.
  if (unfilled !== undefined) return { events: [], tracked: [] };
  if (failed !== undefined) {
    // An entry of either value will do, so a spot already shown can fail later.
    const isKnown = bannerState[failed] !== undefined;
    return { events: isKnown ? [HomeEvent.setBannerState(failed, false)] : [], tracked: [] };
  }
  if (url === undefined) return { events: [], tracked: [] };
  const label = `sas_hero_banner_${spot}`;
  return {
    events: [HomeEvent.setBannerUrl(url)],
    tracked: [{ event: 'homeDashboardSasBannerClick', action: 'click', label }],
  };
}
