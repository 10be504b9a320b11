import type { SelfieScores } from 'tiro_domain';

export interface LivenessSelfie extends SelfieScores {
  /** Where the picture lies. */
  readonly picture: string;
}

/** Takes a picture of the person before the phone, on a screen of its own, and judges it. */
export interface ILivenessCamera {
  /** Whether its selfies come with scores. Of others, only the back-end can say whether somebody living sat there. */
  readonly givesScores: boolean;
  /** False when it can take none. */
  prepare(): Promise<boolean>;
  /** Nothing when the customer left without a picture. `threshold`: how sure it must be that it sees a face. */
  takeSelfie(threshold: number): Promise<LivenessSelfie | undefined>;
  /** No more pictures are wanted. */
  release(): void;
}
