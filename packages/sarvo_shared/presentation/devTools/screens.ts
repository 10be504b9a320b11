export { ProxySettingScreen } from '../ProxySettingScreen.tsx';
export { DevToolsScreen } from './DevToolsScreen.tsx';
export { FeatureFlagsScreen } from './FeatureFlagsScreen.tsx';
export { GpsScreen } from './GpsScreen.tsx';
export { HttpInspectorScreen } from './HttpInspectorScreen.tsx';
export { LogConsoleScreen } from './LogConsoleScreen.tsx';
export { ThemeModeScreen } from './ThemeModeScreen.tsx';
