/*
 * Puts together the letters in a customer's inbox from two sources. Announcements sent in this
 * world come first, followed by older letters, which are either the articles of the JSON file or,
 * for a full inbox, 200 generated ones. Dates are worked out from the world's clock on each call,
 * so the letters keep their age as that clock moves.
 */
import type { DateTime } from 'sarvo_shared_core/DateTime';
import { instantAt } from 'sarvo_shared_core/DateTime';
import { now, type World } from '../../World.ts';
import { onDay } from '../values.ts';
import articles from './articles.json' with { type: 'json' };

/** A message in somebody's inbox. */
interface Letter {
  readonly id: string;
  readonly category: string;
  readonly title: string;
  /** Markdown. */
  readonly text: string;
  /**
   * The English wording; title and text above hold the Vietnamese one.
   */
  readonly en?: { readonly title: string; readonly text: string };
  readonly receivedAt: DateTime;
  /** What stands in it besides its title and text. `origin` is this server's address. */
  readonly extras?: ((origin: string) => string) | undefined;
}

interface Recipient {
  readonly cuid?: string | undefined;
  /**
   * Chooses the 200 generated letters instead of the articles.
   */
  readonly hasFullInbox?: boolean | undefined;
}

/**
 * A letter without id and date, which olderLetters adds to each copy.
 */
type Kind = Pick<Letter, 'category' | 'title' | 'text' | 'en' | 'extras'>;

const kinds: readonly Kind[] = [
  {
    category: 'payment',
    title: 'Sắp đến hạn thanh toán',
    text: 'Kỳ thanh toán tiếp theo sắp đến hạn.\n\n- Thanh toán **sớm** để tránh phí trả chậm.\n- Xem [cách thanh toán](/faq).',
    en: {
      title: 'A payment is due soon',
      text: 'Your next installment is due soon.\n\n- Pay **early** to avoid a late fee.\n- See [how to pay](/faq).',
    },
  },
  {
    category: 'promotion',
    title: 'Quà tặng cho bạn',
    text: 'Một món quà đang chờ bạn trong tuần này.',
    en: {
      title: 'A gift for you',
      text: 'A gift is waiting for you this week.',
    },
    // A function, since the links need the server's address, which comes with the request.
    extras: (origin) =>
      `<formImage title="Quà tặng" url="${origin}/image/post-gift/" />
  <redirectToBrowserButton id="open" label="Xem ưu đãi" url="${origin}/pdf/points-terms.pdf" />`,
  },
  {
    category: 'contract',
    title: 'Hợp đồng của bạn đã sẵn sàng',
    text: 'Bạn có thể xem và tải hợp đồng trong mục [Tài liệu](/documents).',
    en: {
      title: 'Your contract is ready',
      text: 'You can read and download it under [Documents](/documents).',
    },
    extras: (origin) =>
      `<formAuthor avatarUrl="${origin}/image/answer-person/" name="Lan Anh" titleAssetId="Chăm sóc khách hàng" />`,
  },
  {
    category: 'promotion',
    title: 'Video: một phút về lãi suất, và những điều nên biết trước khi vay',
    text: 'Xem video để hiểu cách tính lãi.',
    en: {
      title: 'Video: one minute about interest, and what to know before you borrow',
      text: 'See how interest is worked out.',
    },
    extras: () => '<formVideoPlayer url="https://youtu.be/a-B_c123456" mute="true" />',
  },
];

/**
 * In milliseconds, the unit that the subtraction from now(world) counts in.
 */
const hour = 3_600_000;

/** The newest first. */
export function lettersIn(world: World, { cuid, hasFullInbox }: Recipient): readonly Letter[] {
  // Only what was sent to this cuid. These letters are put in front in their stored order, without
  // comparing dates.
  const announced = world.selfcare.announced
    .filter((it) => it.cuid === cuid)
    .map(({ sentAt, ...letter }) => ({ ...letter, category: 'promotion', receivedAt: instantAt(sentAt) }));
  return [...announced, ...olderLetters(world, hasFullInbox)];
}

/** Those of a full inbox reach back for years. */
function olderLetters(world: World, isFull: boolean | undefined): readonly Letter[] {
  if (isFull) {
    // The four kinds take turns and the gaps widen with the square of the index. letter-1 is 90
    // seconds old, letter-2 an hour more, letter-5 is a payment again and 16 hours back, and
    // letter-200 lies 39,601 hours back, about four and a half years.
    return Array.from({ length: 200 }, (_, index) => ({
      ...(kinds[index % kinds.length] as Kind),
      id: `letter-${index + 1}`,
      receivedAt: instantAt(now(world) - index ** 2 * hour - 90_000),
    }));
  }
  // Nothing sorts by daysAgo, so the JSON has to list the oldest first for reverse() to put the
  // newest on top. map has made a new array, so the imported one keeps its order.
  return articles.messages
    .map(({ daysAgo, ...letter }) => ({ ...letter, receivedAt: onDay(world, -daysAgo) }))
    .reverse();
}
