export interface VideoFrameProps {
  /** Of the player's page, the video and its options included. */
  readonly address: string;
  readonly allowsFullScreen: boolean;
}
