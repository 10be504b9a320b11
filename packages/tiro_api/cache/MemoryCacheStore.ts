/*
 * Keeps replies in a `Map`, whose insertion order doubles as the order of last use: `get` and
 * `set` take an entry out and add it again at the end. `#size` has to follow each change of the
 * map.
 */
import type { CachedReply } from './CachedReply.ts';

const largestReply = 1024 * 1024;
const largestStore = 10 * largestReply;

/** Replies by key. When there are too many, those go that were not read for the longest time. */
export class MemoryCacheStore {
  /** The least recently read first. */
  readonly #replies = new Map<string, CachedReply>();
  #size = 0;

  get(key: string): CachedReply | undefined {
    const reply = this.#replies.get(key);
    this.delete(key);
    if (reply === undefined || reply.keepUntil <= Date.now()) return undefined;
    this.#add(key, reply);
    return reply;
  }

  set(key: string, reply: CachedReply): void {
    // Comes before the size check, so that a reply too large to keep still removes the outdated
    // one.
    this.delete(key);
    if (size(reply) > largestReply) return;
    this.#add(key, reply);
    // The new reply is last and within its own limit, so the loop stops before reaching it.
    for (const oldest of this.#replies.keys()) {
      if (this.#size <= largestStore) break;
      this.delete(oldest);
    }
  }

  delete(key: string): void {
    const reply = this.#replies.get(key);
    if (reply === undefined) return;
    this.#replies.delete(key);
    this.#size -= size(reply);
  }

  clear(): void {
    this.#replies.clear();
    this.#size = 0;
  }

  #add(key: string, reply: CachedReply): void {
    this.#replies.set(key, reply);
    this.#size += size(reply);
  }
}

const size = ({ content }: CachedReply) => content.length;
