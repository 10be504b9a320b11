import { type ComponentType, useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import type { UserWidget } from 'tiro_domain';
import { DashboardWidgetsToken } from '../../domain/DashboardWidgets.ts';

export interface DashboardBlock {
  readonly id: string;
  readonly Block: ComponentType;
}

/** The blocks of these widgets, once all are loaded; none before. The last ones stay while others load. */
export function useBlocks(widgets: readonly UserWidget[]): readonly DashboardBlock[] {
  const registry = useDependency(DashboardWidgetsToken);
  const [blocks, setBlocks] = useState<readonly DashboardBlock[]>([]);
  useEffect(() => {
    let isCurrent = true;
    const load = async ({ id }: UserWidget) => ({ id, Block: await registry.load(id) });
    void Promise.all(widgets.map(load)).then((loaded) => {
      if (isCurrent) setBlocks(loaded.filter((block): block is DashboardBlock => block.Block !== undefined));
    });
    return () => {
      isCurrent = false;
    };
  }, [registry, widgets]);
  return widgets.length === 0 ? none : blocks;
}

const none: readonly DashboardBlock[] = [];
