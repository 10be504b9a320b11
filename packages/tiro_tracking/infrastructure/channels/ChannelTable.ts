import type { SarvoEvent } from 'sarvo_shared_core';

/** The letters that stand for the channels in the table of events. */
const letters = {
  firebase: 'F',
  googleAnalytics360: 'G',
  forwarder: 'W',
  facebook: 'B',
  appsflyer: 'A',
} as const;

export type EventSwitch = (event: SarvoEvent | undefined) => boolean;

/** What the channels know of each event. */
export class ChannelTable {
  readonly #rows: Readonly<Record<SarvoEvent, string>>;

  constructor(rows: Readonly<Record<SarvoEvent, string>>) {
    this.#rows = rows;
  }

  /** The short name that marketing reports the event by, where it has one. */
  readonly codeOf = (event: SarvoEvent | undefined): string | undefined =>
    (event && this.#rows[event].split(':')[0]) || undefined;

  /** Whether a channel takes an event. One without a name of its own counts as "undefined". */
  switchOf(channel: keyof typeof letters): EventSwitch {
    return (event = 'undefined') => this.#rows[event].split(':')[1]?.includes(letters[channel]) ?? false;
  }
}
