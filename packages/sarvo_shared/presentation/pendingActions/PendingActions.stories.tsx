/*
 * Storybook pages that show the pending action views with fixed data and no bloc or navigation
 * behind them. One story sets the home screen views next to each other, loose and pinned; the
 * other draws an item for each type in `pendingActionTypes`, so a new type turns up there by
 * itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { type PendingActionModel, pendingActionTypes } from 'sarvo_shared_core';
import { PendingAction } from './PendingAction.tsx';
import { PendingActionBanner } from './PendingActionBanner.tsx';
import { PendingActionItem } from './PendingActionItem.tsx';

const meta = { title: 'Screens/Pending actions' } satisfies Meta;
export default meta;

const act = () => {};
/**
 * Fills both optional parts of an item: `count` replaces the chevron with a circle, and
 * `ApplicationCode` adds the third line of text.
 */
const signature: PendingActionModel = {
  id: '1',
  type: 'signContract',
  count: 2,
  metadata: { ApplicationCode: '3602112233' },
};
const banner = { item: signature, onTap: act, animationDuration: 175, appearAnimation: false };

/**
 * The banners with a count of 3 get the same single item, since the strip draws only the number.
 */
export const OnTheHomeScreen: StoryObj = {
  render: () => (
    <>
      <PendingActionBanner {...banner} count={1} pinned={false} />
      <PendingActionBanner {...banner} count={1} pinned />
      <PendingActionBanner {...banner} count={3} pinned={false} />
      <PendingActionBanner {...banner} count={3} pinned />
      <PendingAction items={[signature]} onTap={act} pinned={false} />
      <PendingAction items={[signature, signature]} onTap={act} pinned />
    </>
  ),
};

/**
 * These items have no `dataLoanPending`, so `loanPending` appears with its general look and not
 * with those of `loanKinds`.
 */
export const Kinds: StoryObj = {
  render: () => (
    <>
      {pendingActionTypes.map((type) => (
        <PendingActionItem key={type} item={{ id: type, type }} />
      ))}
    </>
  ),
};
