// What stands around all screens. The start brings this and no other part of the kit.
export { useColorTheme } from './themes/ColorTheme.tsx';
export { PlatformTheme } from './themes/PlatformTheme.tsx';
export { TextStyleTheme } from './themes/TextStyleTheme.tsx';
export { getDefaultTextStyleThemeData } from './themes/TextStyleThemeData.ts';
export { MessageLayer } from './widgets/toast/MessageLayer.tsx';
export { clearMessages } from './widgets/toast/MessageQueue.ts';
export { showToast } from './widgets/toast/showToast.tsx';
