/** For a banner that the marketing platform fills by itself. */
export interface SpotViewProps {
  readonly spotId: string;
}
