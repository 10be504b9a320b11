import type { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import { type Moment, momentOf, type TrackingChannel } from '../domain/TrackingChannel.ts';

type ChannelTask = (channel: TrackingChannel, moment: Moment) => Promise<void> | undefined;

const mostWaiting = 500;

/** The analytics channels, which load after the first screen. What is for them until then waits here, in order. */
export class LateChannels {
  readonly #properties: GlobalTrackingProperties;
  readonly #load: () => Promise<readonly TrackingChannel[]>;
  readonly #logger: Logger;
  readonly #waiting: (() => void)[] = [];
  #channels: readonly TrackingChannel[] | undefined;
  #state: 'idle' | 'loading' | 'failed' | 'ready' = 'idle';

  constructor(
    properties: GlobalTrackingProperties,
    load: () => Promise<readonly TrackingChannel[]>,
    logger: Logger,
  ) {
    this.#properties = properties;
    this.#load = load;
    this.#logger = logger;
  }

  /**
   * Runs the task for each channel, in their order. None waits for another or keeps it from its turn. Each gets the moment
   * of this call, however late it runs.
   */
  use(task: ChannelTask): void {
    const moment = momentOf(this.#properties);
    const run = () => {
      for (const channel of this.#channels ?? []) void this.#run(channel, () => task(channel, moment));
    };
    if (this.#channels) {
      run();
      return;
    }
    if (this.#waiting.length < mostWaiting) this.#waiting.push(run);
    if (this.#state === 'failed') void this.open();
  }

  /** Loads the channels. Where that fails, the next event tries again. */
  async open(): Promise<void> {
    if (this.#state === 'loading' || this.#state === 'ready') return;
    this.#state = 'loading';
    try {
      const channels = await this.#load();
      await Promise.all(channels.map((channel) => this.#run(channel, () => channel.init?.())));
      this.#channels = channels;
      this.#state = 'ready';
      for (const run of this.#waiting.splice(0)) run();
    } catch (error) {
      this.#state = 'failed';
      this.#logger.w('Analytics could not be loaded', error);
    }
  }

  async #run(channel: TrackingChannel, task: () => Promise<void> | undefined): Promise<void> {
    try {
      await task();
    } catch (error) {
      this.#logger.wtf(`Analytics channel ${channel.name} failed`, error);
    }
  }
}
