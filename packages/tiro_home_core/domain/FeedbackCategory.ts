/** What customers may name as the reason for their rating. */
export interface FeedbackCategory {
  readonly id: string;
  readonly title: string;
}
