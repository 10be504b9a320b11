/*
 * Keeps one category's messages in step with the back-end while messages are deleted, restored,
 * read and received. Deleted messages leave the list at once and are remembered in a map, which
 * lets them return and keeps late replies from showing them again. Pages are counted from the
 * messages held, because deletions and arrivals shift what each back-end page contains. Changes
 * made elsewhere pass through the same removal and restoring as the customer's own.
 */
import { Subscription } from 'rxjs';
import { type LoadPage, PagedList } from 'sarvo_bloc';
import { now } from 'sarvo_shared_core';
import type { InboxChange, InboxChanges } from '../../domain/inbox/InboxChanges.ts';
import { allCategoryId, type InboxMessage } from '../../domain/inbox/InboxMessage.ts';
import { type InboxRepository, inboxPageSize } from '../../infrastructure/inbox/inboxRepository.ts';

interface InboxServices {
  readonly repository: Pick<InboxRepository, 'getInboxList' | 'mark'>;
  readonly changes: Pick<InboxChanges, 'changes' | 'arrived'>;
}

interface Deleted {
  readonly message: InboxMessage;
  /** Where it stood, and in which list. */
  readonly index: number;
  readonly listId: string;
}

/** The messages of one category. What becomes of them elsewhere shows here too. */
export class InboxBloc extends PagedList<InboxMessage> {
  readonly #services: InboxServices;
  readonly #subscription = new Subscription();
  /** By identifier: each can come back. */
  readonly #deleted = new Map<string, Deleted>();
  #categoryId = allCategoryId;

  constructor(services: InboxServices) {
    super();
    this.#services = services;
    this.#subscription.add(services.changes.changes.subscribe((change) => this.#follow(change)));
    this.#subscription.add(services.changes.arrived.subscribe(() => void this.takeIn()));
  }

  openCategory(categoryId: string): Promise<void> {
    // Has to be set before opening, since #loadPage reads it when it starts.
    this.#categoryId = categoryId;
    return this.open(this.#loadPage);
  }

  /** Gone at once, and back where the back-end refuses. Gives whether it is deleted. */
  async delete({ id }: InboxMessage): Promise<boolean> {
    this.#remove(id);
    const reply = await this.#services.repository.mark({ id, mark: 'archived' });
    if (reply.isErr()) this.#restore(id);
    return reply.isOk();
  }

  /** What has come stands on top; the customer reads on where they are. */
  async takeIn(): Promise<void> {
    const categoryId = this.#categoryId;
    const reply = await this.#services.repository.getInboxList(categoryId, 1);
    // The customer may have changed category during the request, and this reply would then belong
    // to another list.
    if (reply.isErr() || categoryId !== this.#categoryId) return;
    // Read after the wait, so that what was deleted meanwhile doesn't come back with the old
    // items.
    const { items = [] } = this.state;
    // Deleted messages count as known, because the reply may still contain them.
    const known = new Set([...this.#deleted.keys(), ...items.map(({ id }) => id)]);
    // With 1 to 10 shown, a page of 101 and 1 to 9 adds 101 alone. An empty page passes the
    // comparison below too, 0 being equal to 0, and leads to a refresh.
    const added = reply.value.items.filter(({ id }) => !known.has(id));
    // More may have come than one page holds.
    if (added.length === reply.value.items.length) await this.refresh();
    else this.emit({ ...this.state, items: [...added, ...items] });
  }

  override close(): void {
    this.#subscription.unsubscribe();
    super.close();
  }

  readonly #loadPage: LoadPage<InboxMessage> = async (page) => {
    // The first page starts afresh. For later ones the number given is not used further: the count
    // of messages held decides.
    const held = page === 1 ? [] : (this.state.items ?? []);
    const categoryId = this.#categoryId;
    // What was deleted has moved the others up.
    let next = Math.floor(held.length / inboxPageSize) + 1;
    while (true) {
      // Compared after the reply, to notice a deletion during the request.
      const deleted = this.#deleted.size;
      const reply = await this.#services.repository.getInboxList(categoryId, next);
      if (reply.isErr()) return reply;
      if (this.#deleted.size > deleted) {
        // The reply may have been cut after the others moved up. With pages of ten, what was
        // eleventh is now tenth, on the page before, so that page is asked for first.
        next = Math.max(1, next - 1);
        continue;
      }
      const { items, totalCount } = reply.value;
      // Compares with the messages held when loading began, so a page of nothing but these doesn't
      // end the search.
      const isNew = ({ id }: InboxMessage) => !this.#deleted.has(id) && !held.some((it) => it.id === id);
      // What has come since has moved them down.
      if (items.some(isNew) || next * inboxPageSize >= totalCount) {
        // May still include messages that are held already; just the deleted ones are taken out.
        return reply.map(() => ({ totalCount, items: items.filter(({ id }) => !this.#deleted.has(id)) }));
      }
      // With pages of ten, ten held and ten arrived since, page 2 repeats the ten held, and page 3
      // brings the next ones.
      next += 1;
    }
  };

  #follow({ id, mark }: InboxChange): void {
    if (mark === 'archived') this.#remove(id);
    else if (mark === 'unarchived') this.#restore(id);
    else {
      // The change carries no time, so the moment it is heard of stands in for it.
      const dateRead = mark === 'read' ? now() : undefined;
      this.#change((items) => items.map((it) => (it.id === id ? { ...it, dateRead } : it)));
    }
  }

  #remove(id: string): void {
    const items = this.state.items ?? [];
    const index = items.findIndex((it) => it.id === id);
    const message = items[index];
    // Not in this list, or removed before, as when the bloc's own deletion is announced. The place
    // noted the first time stays.
    if (message === undefined) return;
    // The index counts in the list as it is now, without those deleted earlier.
    this.#deleted.set(id, { message, index, listId: this.#categoryId });
    this.#change(() => items.toSpliced(index, 1));
  }

  #restore(id: string): void {
    const deleted = this.#deleted.get(id);
    // Forgotten before anything is loaded again, or #loadPage and takeIn would go on leaving the
    // message out.
    this.#deleted.delete(id);
    if (deleted === undefined) return;
    const { message, index, listId } = deleted;
    // An index beyond the end of a list that has shrunk puts the message last.
    if (this.#categoryId === listId) this.#change((items) => items.toSpliced(index, 0, message));
    // Only the back-end knows its place in another list.
    else if ([allCategoryId, message.categoryId].includes(this.#categoryId)) void this.refresh();
  }

  #change(change: (items: readonly InboxMessage[]) => readonly InboxMessage[]): void {
    const { items } = this.state;
    // Before the first page is there, nothing can be changed.
    if (items !== undefined) this.emit({ ...this.state, items: change(items) });
  }
}
