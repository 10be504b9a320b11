/** One code that was sent. */
export interface SentCode {
  readonly id: string;
  /** Phone number or e-mail address. */
  readonly recipient: string;
  readonly otpType: string;
  readonly code: string;
  readonly sentAt: number;
  resendAt: number;
  readonly validUntil: number;
  attemptsLeft: number;
  /** Handed out once the code was typed correctly. */
  token?: string;
}

export interface CodeState {
  readonly sent: SentCode[];
  /** Phone numbers that a caller may reach by the id of a prepared session only. */
  readonly prepared: Map<string, string>;
}

export const createCodeState = (): CodeState => ({ sent: [], prepared: new Map() });
