import { Cubit } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { CardInfo } from '../domain/CardInfo.ts';

/** In milliseconds. By then the back-end shows what it has done. */
const longestDelay = 30_000;

interface RecentChange {
  readonly change: Partial<CardInfo>;
  readonly until: number;
}

/** What customers have changed on their cards a moment ago, by the card's identifier: the back-end shows it late. */
export class RecentChanges extends Cubit<{ readonly [pcid: string]: RecentChange | undefined }> {
  constructor() {
    super({});
  }

  add(pcid: string, change: Partial<CardInfo>): void {
    const recent = { change: { ...this.state[pcid]?.change, ...change }, until: Date.now() + longestDelay };
    this.emit({ ...this.state, [pcid]: recent });
    setTimeout(() => {
      const { [pcid]: latest, ...others } = this.state;
      if (latest?.until === recent.until) this.emit(others);
    }, longestDelay);
  }
}

export const RecentChangesToken = token<RecentChanges>('RecentChanges');
