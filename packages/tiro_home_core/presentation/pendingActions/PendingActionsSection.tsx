/*
 * Reminds the customer on home of what is still to be done, and tells home whether there is
 * anything or whether an answer is still awaited. All of it reads the same bloc. The two hooks
 * also ask that one of the flags is on, while the section uses a flag only to choose its look, so
 * whether to show it is for the caller to decide. A single action is opened through the bloc,
 * several lead to their list.
 */
import { memo, useEffect, useState } from 'react';
import { after, useBloc } from 'sarvo_bloc';
import { fetchAhead, useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PendingActionsBlocToken, PendingActionsEvent } from 'sarvo_shared';
import {
  PendingAction,
  PendingActionBanner,
  PendingActionsTracking,
  titleOf,
} from 'sarvo_shared/pendingActions';
import { L10nSarvoShared } from 'sarvo_shared/texts';
import { IDeeplinkService, Screens } from 'tiro_domain';
import { TiroTrackingServiceToken, TiroVisibilityDetector } from 'tiro_tracking';
import { useFlags } from '../useFlags.ts';

const faceliftFlag = 'ff_76763_facelift_pending_actions';
/**
 * Either of them is enough for the reminders, and the first also picks how they look.
 */
const flags = [faceliftFlag, 'tiro.user.home.pending_actions.new'] as const;

/** Whether home has anything to remind the customer of. */
export function useHasPendingActions(): boolean {
  const isOn = useFlags(flags);
  // The bloc is read before the flags are weighed. The other way round, the hook would be skipped
  // whenever both flags are off, which React doesn't allow.
  return useBloc(useDependency(PendingActionsBlocToken), ({ items }) => items.length > 0) && flags.some(isOn);
}

/** Whether the back-end has yet to say so, for who `mayWait`. Home waits two seconds at most. */
export function useIsAwaitingPendingActions(mayWait: boolean): boolean {
  const isOn = useFlags(flags);
  const isLoading = useBloc(
    useDependency(PendingActionsBlocToken),
    ({ status }) => mayWait && status === 'isLoading',
  );
  const [isLate, setIsLate] = useState(false);
  // The two seconds run once, from mounting. After that the answer stays false, even if the
  // loading goes on or starts again.
  useEffect(() => after(2000, () => setIsLate(true)), []);
  return isLoading && !isLate && flags.some(isOn);
}

/** What the customer still has to do, above everything else on home. */
export const PendingActionsSection = memo(function PendingActionsSection({
  isPinned,
}: {
  readonly isPinned: boolean;
}) {
  const bloc = useDependency(PendingActionsBlocToken);
  const items = useBloc(bloc, (state) => state.items);
  const isOn = useFlags(flags);
  const navigator = useNavigator();
  const l10n = useL10n(L10nSarvoShared);
  const tracking = new PendingActionsTracking(useDependency(TiroTrackingServiceToken), (action) =>
    titleOf(action, l10n),
  );
  const [first, ...others] = items;
  const links = useDependency(IDeeplinkService);
  // Plain values instead of the item itself, so that a new list with the same first type doesn't
  // run the effect again. With no items isOnly is true as well, which is why the type is checked
  // separately.
  const [type, isOnly] = [first?.type, others.length === 0];
  // The tap finds it there.
  useEffect(() => {
    fetchAhead(() => {
      // The list is prepared only where the tap would lead to it, the link for the first action's
      // type in either case.
      if (!isOnly) void navigator.prepare(Screens.PendingActionsScreen);
      if (type) void links.prepare(type);
    });
  }, [links, navigator, type, isOnly]);
  // Stands below the hooks, as they have to run for an empty list too.
  if (first === undefined) return null;

  const isNew = isOn(faceliftFlag);
  const open = () => {
    // With several items the tap is on none of them in particular, so no action is named.
    tracking.trackTap(isOnly ? first : undefined, false);
    if (isOnly) bloc.add(PendingActionsEvent.open(first));
    else void navigator.pushTyped(Screens.PendingActionsScreen, { arguments: { listLayout: isNew } });
  };
  return (
    <TiroVisibilityDetector onVisible={() => tracking.trackList(items, false)}>
      {isNew ? (
        <PendingAction items={items} onTap={open} pinned={isPinned} />
      ) : (
        <PendingActionBanner
          count={items.length}
          item={first}
          onTap={open}
          pinned={isPinned}
          animationDuration={175}
          appearAnimation={false}
        />
      )}
    </TiroVisibilityDetector>
  );
});
