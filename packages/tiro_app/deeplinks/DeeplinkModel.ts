import { record } from 'sarvo_bloc';

interface Origin {
  /** Of the push message that carried the link. */
  readonly messageId?: string | undefined;
  /** The push message itself, when the customer tapped its notification. Only its own screen reads it. */
  readonly message?: unknown;
  /** Who alone may open it. Anybody when left out. */
  readonly customerId?: string | undefined;
}

/** Of a text that holds a stray "%", the text as it is. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** A link into the app, wherever it came from. */
export class DeeplinkModel {
  /** As received, not decoded. */
  readonly link: string;
  readonly messageId: string | undefined;
  readonly message: unknown;
  readonly customerId: string | undefined;

  constructor(link: string, { messageId, message, customerId }: Origin = {}) {
    this.link = link;
    this.messageId = messageId;
    this.message = message;
    this.customerId = customerId;
  }

  get hasUtmParams(): boolean {
    return this.#query.includes('utm_');
  }

  /** Which campaign brought the customer. Empty texts where the link doesn't say. */
  get utmLinkRequest() {
    return record('UTMLinkRequestModel', {
      utmSource: this.source ?? '',
      utmCampaign: this.campaign ?? '',
      utmTerm: this.term ?? '',
      utmMedium: this.medium ?? '',
    });
  }

  get source(): string | undefined {
    return this.#parameter('utm_source');
  }

  get medium(): string | undefined {
    return this.#parameter('utm_medium');
  }

  get campaign(): string | undefined {
    return this.#parameter('utm_campaign');
  }

  get term(): string | undefined {
    return this.#parameter('utm_term');
  }

  equals(other: DeeplinkModel): boolean {
    return this.link === other.link && this.messageId === other.messageId;
  }

  toString(): string {
    return `DeeplinkModel(link: ${this.link}, messageId: ${this.messageId})`;
  }

  /** What follows the first "?", a fragment included. */
  get #query(): string {
    return /\?(.*)$/s.exec(this.link)?.[1] ?? '';
  }

  /** Percent escapes stay as they are written; the campaign's owner reads them. */
  #parameter(key: string): string | undefined {
    const element = this.#query.split('&').findLast((other) => other.split('=')[0] === key);
    return element?.slice(key.length + 1).replaceAll('+', ' ');
  }
}
