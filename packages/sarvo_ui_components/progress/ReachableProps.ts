/*
 * The props that the native and the web Reachable share.
 */
import type { ReactNode } from 'react';

export interface ReachableProps {
  readonly isReachable: boolean;
  readonly children: ReactNode;
}
