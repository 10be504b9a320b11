/*
 * Wraps all screens so that what the customer does in them reaches the app lock, and draws the
 * cover above them from the lock's own status.
 */
import type { ComponentProps } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { useFeatureFlag } from 'sarvo_shared_core';
import { LockStatusBlocToken } from '../application/LockStatusBloc.ts';
import { ActivityDetector } from './ActivityDetector';
import { ContentCover } from './ContentCover.tsx';

/** Stands around all screens: notes that the customer is there, and covers everything while they are not. */
export function LockFrame({ cover, children }: ComponentProps<IAppLock['Frame']>) {
  const lock = useDependency(IAppLock);
  const { isCovered, locked } = useBloc(useDependency(LockStatusBlocToken));
  // The flag decides on the cover alone; activity reaches the lock with or without it.
  const isWanted = useFeatureFlag('us_73572_secure_background');
  return (
    <ActivityDetector onActivity={() => lock.activityOccured()}>
      {children}
      {isWanted && isCovered && !locked && <ContentCover>{cover}</ContentCover>}
    </ActivityDetector>
  );
}
