/** The live chat is another firm's service. */
export interface ChatbotConfiguration {
  readonly botCode: string;
  /** The service's page. */
  readonly baseUrl: string;
  /** The service's host and port. */
  readonly serviceEndpoint: string;
  /** A picture of the app's figure. */
  readonly mascotUrl: string;
}
