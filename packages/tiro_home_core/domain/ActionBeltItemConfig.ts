import type { SarvoCore } from 'sarvo_core';
import type { CurrentUser, FeatureFlagKey } from 'sarvo_shared_core';
import type { SarvoIconName } from 'sarvo_ui';

/** One quick action, ready to be drawn. */
export interface ActionBeltItemConfig {
  readonly label: string;
  /** Names it in analytics, in test keys and, in any letter case, in links. */
  readonly actionId: string;
  readonly onTap: () => void;
  readonly icon?: SarvoIconName;
  /** A picture in place of the icon. */
  readonly iconUrl?: string | undefined;
  /** A word on the button: "Mới". */
  readonly badge?: string | undefined;
  /** Shown only while this flag is on. */
  readonly featureFlagName?: FeatureFlagKey | undefined;
}

interface ActionBeltContext {
  readonly core: SarvoCore;
  readonly user: CurrentUser | undefined;
  readonly isOn: (featureFlag: FeatureFlagKey) => boolean;
}

export interface ActionBeltItemsBuilder {
  /** The market's own actions for these identifiers, in their order; all that it has when none are given. */
  build(context: ActionBeltContext, widgetIds?: readonly string[]): readonly ActionBeltItemConfig[];
  /** The flags that it asks for. */
  readonly featureFlags: readonly FeatureFlagKey[];
}
