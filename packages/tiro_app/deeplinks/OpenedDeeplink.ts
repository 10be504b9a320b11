import { type DeeplinkModel, decoded } from './DeeplinkModel.ts';

/** Some links encode an address twice. */
const encodedAddress = /^[a-z][a-z\d+.-]*%3a/i;

/** What social networks and campaigns add to any link. It says nothing of what opens. */
const tracking = /^(utm_\w+|\w*clk?id|[gw]braid|gad_\w+|zarsrc)=/;

/** What marks an address inside the link stays. */
const withoutTracking = (link: string) =>
  link.replace(/\?([^#]*)/, (_, query: string) => {
    const parameters = query.split('&').filter((it) => !tracking.test(it));
    return parameters.length === 0 ? '' : `?${parameters.join('&')}`;
  });

/** A link as the rules read it. */
export class OpenedDeeplink {
  readonly model: DeeplinkModel;
  readonly text: string;
  /** None for a text that is no address. */
  readonly uri: URL | undefined;
  /** With its parameters as they were written: what is encoded in one belongs to it. */
  readonly address: URL | undefined;

  /** A path alone stands for a page below `baseUrl`. */
  constructor(model: DeeplinkModel, baseUrl: string) {
    this.model = model;
    const link = withoutTracking(model.link);
    // Some links are encoded as a whole.
    this.text = withoutTracking(decoded(link));
    this.uri = parseUrl(this.text, baseUrl);
    const received = parseUrl(link, baseUrl);
    this.address = received?.search ? received : this.uri;
  }

  /** What stands between the slashes: for "https://host/a/b?c" the last are "a" and "b", the fourth and the fifth. */
  get parts(): readonly string[] {
    return (this.text.split(/[?#]/)[0] ?? '').split('/');
  }

  get path(): string {
    return this.uri?.pathname ?? '';
  }

  get firstSegment(): string {
    return this.path.split('/')[1] ?? '';
  }

  /** For who reads its parameters elsewhere. */
  get written(): string {
    return this.address === this.uri ? this.text : this.model.link;
  }

  query(name: string): string | undefined {
    const value = this.address?.searchParams.get(name) ?? undefined;
    return value && encodedAddress.test(value) ? decoded(value) : value;
  }
}

export function parseUrl(text: string, baseUrl?: string): URL | undefined {
  try {
    return new URL(text, baseUrl);
  } catch {
    return undefined;
  }
}
