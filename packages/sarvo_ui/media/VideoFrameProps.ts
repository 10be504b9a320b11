export interface VideoFrameProps {
  /** Of the player's page, the video and its options included. */
  readonly address: string;
  readonly allowsFullScreen: boolean;
  /** The player is another site's page, so nobody else hears of what is tapped there. */
  readonly onTouched?: (() => void) | undefined;
}
