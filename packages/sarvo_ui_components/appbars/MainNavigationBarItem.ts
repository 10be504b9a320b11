import type { SarvoIconName } from 'sarvo_ui';

/** One tab of the main screen. */
export interface MainNavigationBarItem {
  /** Its test key. */
  readonly key: string;
  readonly icon: SarvoIconName;
  /** Drawn while the tab is selected. */
  readonly activeIcon: SarvoIconName;
  readonly label: string;
  readonly tabId: string;
  /** Names the tab in analytics. */
  readonly trackingName: string;
}
