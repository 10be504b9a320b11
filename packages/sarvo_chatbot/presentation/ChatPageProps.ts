export interface ChatPageProps {
  readonly url: string;
  /** What the page remembers is of no use to this customer. */
  readonly isAnew: boolean;
  /** It is another customer's conversation. */
  readonly isOthers: boolean;
  /** The page is there, without what it remembered of anybody else. */
  readonly onLoaded: () => void;
  /** A link that leaves the chat. */
  readonly onLink: (url: string) => void;
}
