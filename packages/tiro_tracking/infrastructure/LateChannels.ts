import type { Logger } from 'sarvo_shared_core';
import type { TrackingChannel } from '../domain/TrackingChannel.ts';

type ChannelTask = (channel: TrackingChannel) => Promise<void> | undefined;

const mostWaiting = 500;

/** The analytics channels, which load after the first screen. What is for them until then waits here, in order. */
export class LateChannels {
  readonly #load: () => Promise<readonly TrackingChannel[]>;
  readonly #logger: Logger;
  readonly #waiting: ChannelTask[] = [];
  #channels: readonly TrackingChannel[] | undefined;
  #state: 'idle' | 'loading' | 'failed' | 'ready' = 'idle';

  constructor(load: () => Promise<readonly TrackingChannel[]>, logger: Logger) {
    this.#load = load;
    this.#logger = logger;
  }

  /** Runs the task for each channel, in their order. None waits for another or keeps it from its turn. */
  use(task: ChannelTask): void {
    if (this.#channels) {
      for (const channel of this.#channels) void this.#run(channel, task);
      return;
    }
    if (this.#waiting.length < mostWaiting) this.#waiting.push(task);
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
      for (const task of this.#waiting.splice(0)) this.use(task);
    } catch (error) {
      this.#state = 'failed';
      this.#logger.w('Analytics could not be loaded', error);
    }
  }

  async #run(channel: TrackingChannel, task: ChannelTask): Promise<void> {
    try {
      await task(channel);
    } catch (error) {
      this.#logger.wtf(`Analytics channel ${channel.name} failed`, error);
    }
  }
}
