/** What the SDK for video calls is told. The names are its own. */
interface VideoCall {
  readonly config: Readonly<
    Record<'authDomain' | 'authDomainPath' | 'appId' | 'appSecret' | 'callServerBaseURL', string>
  >;
  /** "vi" */
  readonly language: string;
  readonly userId: string;
  /** What the agent sees of the customer: a JSON text. */
  readonly metaData: string;
}

/** Holds the call on screens of its own. Gives the SDK's number for how it ended. */
export type StartVideoCall = (call: VideoCall, browserPage: string) => Promise<number>;
