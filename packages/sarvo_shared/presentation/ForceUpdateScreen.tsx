/*
 * Hands its props on to the shared update screen as `arguments`.
 */
import { AppForceUpdateScreen, type AppForceUpdateScreenArguments } from 'sarvo_ui_components';

export const ForceUpdateScreen = (shown: AppForceUpdateScreenArguments) => (
  <AppForceUpdateScreen arguments={shown} />
);
