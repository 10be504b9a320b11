import { type ComponentType, useEffect, useState } from 'react';
import { merge } from 'rxjs';
import { isEqual } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { DashboardWidgetsToken } from '../../domain/DashboardWidgets.ts';
import type { UserWidget } from '../../domain/dashboard.ts';
import { HomeEventsToken } from '../../domain/HomeEvents.ts';

export interface DashboardBlock {
  readonly id: string;
  readonly Block: ComponentType;
}

/**
 * The blocks of these widgets, once all are loaded; none before. The last ones stay while others load, and
 * those that could not be loaded are asked for again when the customer refreshes home or comes back to it.
 */
export function useBlocks(widgets: readonly UserWidget[]): readonly DashboardBlock[] {
  const registry = useDependency(DashboardWidgetsToken);
  const events = useDependency(HomeEventsToken);
  const [blocks, setBlocks] = useState<readonly DashboardBlock[]>([]);
  useEffect(() => {
    let isCurrent = true;
    const loadBlock = async ({ id }: UserWidget) => ({ id, Block: await registry.load(id) });
    const load = async () => {
      const loaded = (await Promise.all(widgets.map(loadBlock))).filter(
        (block): block is DashboardBlock => block.Block !== undefined,
      );
      if (isCurrent) setBlocks((shown) => (isEqual(loaded, shown) ? shown : loaded));
    };
    void load();
    const again = merge(events.refreshed, events.returned).subscribe(() => void load());
    return () => {
      isCurrent = false;
      again.unsubscribe();
    };
  }, [registry, events, widgets]);
  return widgets.length === 0 ? none : blocks;
}

const none: readonly DashboardBlock[] = [];
