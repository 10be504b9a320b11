export { L10nSarvoUi } from './l10n/L10nSarvoUi.ts';
export { ColorTheme, useColorTheme } from './themes/ColorTheme.tsx';
export {
  type ColorThemeData,
  type ColorToken,
  getDefaultColorThemeData,
  type Swatch,
} from './themes/ColorThemeData.ts';
export { argb, type Color, darken, withOpacity } from './themes/colors.ts';
export { radius, spacing, touchSize } from './themes/layout.ts';
export { TextStyleTheme, useTextStyleTheme } from './themes/TextStyleTheme.tsx';
export {
  getDefaultTextStyleThemeData,
  getFontFamily,
  type TextStyleName,
  type TextStyleThemeData,
} from './themes/TextStyleThemeData.ts';
export { HorizontalButtonsLayout } from './widgets/buttons/HorizontalButtonsLayout.tsx';
export { LinkButton } from './widgets/buttons/LinkButton.tsx';
export type { ButtonProps } from './widgets/buttons/PillButton.tsx';
export { PrimaryButton } from './widgets/buttons/PrimaryButton.tsx';
export { SecondaryButton } from './widgets/buttons/SecondaryButton.tsx';
export { SmallButton } from './widgets/buttons/SmallButton.tsx';
export { TertiaryButton, type TertiaryButtonProps } from './widgets/buttons/TertiaryButton.tsx';
export { VerticalButtonsLayout } from './widgets/buttons/VerticalButtonsLayout.tsx';
export { SarvoElevation } from './widgets/elevation/SarvoElevation.tsx';
export { SarvoIcon } from './widgets/icons/SarvoIcon.tsx';
export { type SarvoIconName, SarvoIcons } from './widgets/icons/SarvoIcons.ts';
export { AssetSvgImage, type AssetSvgImageProps } from './widgets/images/AssetSvgImage.tsx';
export { asImage } from './widgets/images/asImage.tsx';
export { type Pictures, registerPictures } from './widgets/images/assets.ts';
export type { ImageFit } from './widgets/images/ImageFit.ts';
export { imageAcceptHeader, NetworkImage } from './widgets/images/NetworkImage.tsx';
export { NetworkSvgImage } from './widgets/images/NetworkSvgImage';
export { ListDivider } from './widgets/list/ListDivider.tsx';
export { ListTextDivider } from './widgets/list/ListTextDivider.tsx';
export { SarvoPadding } from './widgets/padding/SarvoPadding.tsx';
export { WrapGrid } from './widgets/padding/WrapGrid.tsx';
export { SarvoProgressIndicator } from './widgets/progress/SarvoProgressIndicator.tsx';
export { SarvoShimmer } from './widgets/progress/SarvoShimmer.tsx';
export { SarvoText, type SarvoTextProps } from './widgets/text/SarvoText.tsx';
export { SarvoTextSpan } from './widgets/text/SarvoTextSpan.tsx';
