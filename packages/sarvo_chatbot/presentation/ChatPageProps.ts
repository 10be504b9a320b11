export interface ChatPageProps {
  readonly url: string;
  /** What the page remembers of an earlier conversation is another customer's. */
  readonly isAnew: boolean;
  /** The page is there, without what it remembered of anybody else. */
  readonly onLoaded: () => void;
  /** A link that leaves the chat. */
  readonly onLink: (url: string) => void;
}
