import type { PayooSettings } from '../../domain/bills/PayooSettings.ts';

interface PayooOrder {
  readonly serviceId: string;
  readonly secretKey: string;
  readonly settings: PayooSettings;
  /** By which an app that was started anew meanwhile knows what the answer is about. */
  readonly mark: string;
  /** From here on, the customer may pay. */
  readonly onOpened: () => void;
}

/** Opens Payoo's own screens. Gives its answer, a JSON text, or nothing when the customer went back. */
export type OpenPayoo = (order: PayooOrder) => Promise<string | undefined>;
