import type { ComponentProps } from 'react';
import type { InfoBody } from '../screens/InfoBody.tsx';

export interface PartnerPageProps<T> {
  readonly url: string;
  /** Whose pages stay in the app; all others open in the phone's browser. Any host may where it is left out. */
  readonly ownHosts?: readonly string[];
  /** The firm may ask for camera and microphone. */
  readonly usesCamera?: boolean;
  /** What an address says that the customer comes back with. Nothing where it is none. */
  readonly read: (link: string) => T | undefined;
  readonly onAnswer: (answer: T) => void;
  /** In browsers, the app shows this while the page is open in a tab of its own. */
  readonly meanwhile: Pick<
    ComponentProps<typeof InfoBody>,
    'customImage' | 'image' | 'title' | 'subtitle'
  > & {
    /** Opens the page once more. */
    readonly button: string;
  };
}
