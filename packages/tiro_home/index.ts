export { TiroHome } from './TiroHome.ts';
export { tiroHomeSettingsVn } from './tiroHomeSettingsVn.ts';
