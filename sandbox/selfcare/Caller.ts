import type { Account } from '../identity/IdentityState.ts';
import { refusal } from '../replies.ts';
import type { World } from '../World.ts';

/** Who asks, and from where. */
export interface Caller {
  readonly world: World;
  /** None in an anonymous session. */
  readonly account?: Account;
  /** The app's: "vi-VN". */
  readonly language: string;
  /** This server's own address, for links to its pictures and pages. */
  readonly origin: string;
  /** A header of the call, for those that are no part of its endpoint's table. */
  readonly sentHeader: (name: string) => string | undefined;
  /** Headers of the reply. */
  readonly headers: Headers;
}

export function customer({ account }: Caller): Account {
  if (!account) throw refusal(403);
  return account;
}

/** Of what is there in two languages; Vietnamese stands for all others. */
export const inLanguageOf = <T extends { en?: object }>({ language }: Caller, it: T): T =>
  language.startsWith('en') ? { ...it, ...it.en } : it;
