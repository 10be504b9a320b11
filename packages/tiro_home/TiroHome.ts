/*
 * Declares the routes of the main screen and of a message's details. Their screens sit behind
 * dynamic imports, so declaring the routes does not load the screens' code.
 */
import { ChildPackage, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';

/** The market's main screen. */
export class TiroHome extends ChildPackage {
  readonly name = 'TiroHome';

  override get routes() {
    return [
      screenRoute(
        Screens.MainScreen,
        { routeName: 'home_screen' },
        async () => (await import('tiro_home_core/screens')).MainScreen,
      ),
      screenRoute(
        Screens.MessageDetailScreen,
        {
          routeName: 'messaging/message_detail',
          // A link may open it before the main screen.
          register: async () => (await import('tiro_home_core/screens')).registerHome,
        },
        async () => (await import('tiro_home_core/inbox')).MessageDetailScreen,
      ),
    ];
  }

  /**
   * Nothing is bound here; the message route brings `registerHome` along by itself, through
   * `register`.
   */
  registerDependencies(): void {}
}
