import type { ComponentProps } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import type { IAppLock } from 'sarvo_shared';
import { useFeatureFlag } from 'sarvo_shared_core';
import { IActivityReport } from 'tiro_ui/activity';
import { LockStatusBlocToken } from '../application/LockStatusBloc.ts';
import { ActivityDetector } from './ActivityDetector';
import { ContentCover } from './ContentCover.tsx';

/** Stands around all screens: notes that the customer is there, and covers everything while they are not. */
export function LockFrame({ cover, children }: ComponentProps<IAppLock['Frame']>) {
  const report = useDependency(IActivityReport);
  const { isCovered, locked } = useBloc(useDependency(LockStatusBlocToken));
  const isWanted = useFeatureFlag('us_73572_secure_background');
  return (
    <ActivityDetector onActivity={() => report.activityOccured()}>
      {children}
      {isWanted && isCovered && !locked && <ContentCover>{cover}</ContentCover>}
    </ActivityDetector>
  );
}
