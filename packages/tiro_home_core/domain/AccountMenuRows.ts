import { type SarvoCore, token } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import type { FeatureFlagKey, SarvoEvent } from 'sarvo_shared_core';
import type { SarvoIconName } from 'sarvo_ui';

type OwnRow =
  `__${'profileMenu' | 'loansMenu' | 'promoMenu' | 'settings' | 'editDocuments' | 'contactUs'}Row__`;

/** A row of the account menu that leads to another package. */
export interface AccountMenuRow {
  readonly testID: string;
  /** It stands below this row of home's own. */
  readonly below: OwnRow;
  readonly title: () => string;
  readonly icon: SarvoIconName;
  /** Guests see it too. */
  readonly isForGuests?: boolean;
  /** Shown only while it is on. */
  readonly featureFlag?: FeatureFlagKey;
  readonly onTap: (core: SarvoCore) => void;
  /** How analytics name the tap. */
  readonly tracked?: { readonly event: SarvoEvent; readonly label: string };
}

type LoadRow = () => Promise<AccountMenuRow>;

/**
 * What packages add to the account menu when they register:
 * `locator.get(AccountMenuRowsToken).add(async () => (await import('./accountMenuRow.ts')).accountMenuRow)`.
 */
export class AccountMenuRows {
  readonly #loaders: LoadRow[] = [];

  add(load: LoadRow): void {
    this.#loaders.push(load);
  }

  /** In the order in which they were added. One that can't be loaded now is missing until the menu opens again. */
  async load(): Promise<readonly AccountMenuRow[]> {
    const loaded = await Promise.allSettled(this.#loaders.map((load) => load()));
    // Their texts come with them.
    await Messages.ready();
    return loaded.flatMap((row) => (row.status === 'fulfilled' && hasTexts(row.value) ? row.value : []));
  }
}

/** Without them, a single row would take the whole menu along. */
function hasTexts({ title }: AccountMenuRow): boolean {
  try {
    title();
    return true;
  } catch {
    return false;
  }
}

export const AccountMenuRowsToken = token<AccountMenuRows>('AccountMenuRows');
