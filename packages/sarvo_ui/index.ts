export { mascot } from './assets/mascot.ts';
export type { Motif } from './assets/motifs.ts';
export { picture } from './assets/picture.ts';
export { place } from './assets/place.ts';
export { CardList } from './carousel/CardList.tsx';
export { InstallmentPlan } from './carousel/InstallmentPlan.tsx';
export { InstallmentPlanItem } from './carousel/InstallmentPlanItem.tsx';
export { loadMoreController } from './carousel/loadMoreController.ts';
export { pageDotsHeight } from './carousel/PageDots.tsx';
export { PagedCarousel } from './carousel/PagedCarousel.tsx';
export { ContainerWithTextIcon } from './containers/ContainerWithTextIcon.tsx';
export { DashedContainer } from './containers/DashedContainer.tsx';
export { LiveRegion } from './containers/LiveRegion.tsx';
export { NonSelectableInfoBlockLarge } from './containers/NonSelectableInfoBlockLarge.tsx';
export { PageColumn } from './containers/PageColumn.tsx';
export { SectionDivider } from './containers/SectionDivider.tsx';
export { SelectableContainer } from './containers/SelectableContainer.tsx';
export { ShadowContainer } from './containers/ShadowContainer.tsx';
export { SingleSelectableContainer } from './containers/SingleSelectableContainer.tsx';
export { SupplementalInfoVariant } from './containers/SupplementalInfoVariant.tsx';
export { WideTap } from './containers/WideTap.tsx';
export { DescriptiveInfoListItem } from './details/DescriptiveInfoListItem.tsx';
export { ExtendedInfoListItem } from './details/ExtendedInfoListItem.tsx';
export { IconedInfoListItem } from './details/IconedInfoListItem.tsx';
export { InfoListItem } from './details/InfoListItem.tsx';
export { ListDetailAmount } from './details/ListDetailAmount.tsx';
export { TitledInfoListItem } from './details/TitledInfoListItem.tsx';
export { AmountButton } from './inputs/calculator/AmountButton.tsx';
export { InputCalculator } from './inputs/calculator/InputCalculator.tsx';
export { CurrencyTextInputDecimalFormatter } from './inputs/currency/CurrencyTextInputDecimalFormatter.ts';
export { CurrencyTextInputFormatter } from './inputs/currency/CurrencyTextInputFormatter.ts';
export { InputCurrency } from './inputs/currency/InputCurrency.tsx';
export { InputTextCurrency } from './inputs/currency/InputTextCurrency.tsx';
export { InputWholeNumber } from './inputs/currency/InputWholeNumber.tsx';
export { wholeAmount } from './inputs/currency/wholeAmount.ts';
export type { InputDecoration } from './inputs/decoration/InputDecoration.ts';
export { InputDecorator } from './inputs/decoration/InputDecorator.tsx';
export { InputHelpText } from './inputs/decoration/InputHelpText.tsx';
export { inputColors } from './inputs/decoration/inputColors.ts';
export { SarvoInputDecoration } from './inputs/decoration/SarvoInputDecoration.tsx';
export { ArcText } from './inputs/dial/ArcText.tsx';
export { Dial, dialSize } from './inputs/dial/Dial.tsx';
export type { DropdownItem } from './inputs/dropdown/DropdownItem.tsx';
export { InputDropdown } from './inputs/dropdown/InputDropdown.tsx';
export type { AutofillHint } from './inputs/editing/autofillHints.ts';
export { EditableText, type EditableTextProps } from './inputs/editing/EditableText.tsx';
export { FocusNode } from './inputs/editing/FocusNode.ts';
export { IsOutOfReach } from './inputs/editing/IsOutOfReach.ts';
export { regrouped } from './inputs/editing/regrouped.ts';
export {
  capitalsAndDigits,
  digitFormatter,
  edit,
  enter,
  inserted,
  isDeletion,
  onlyDigits,
  rewriting,
  straightApostrophes,
  type TextEdit,
  type TextInputFormatter,
} from './inputs/editing/TextEdit.ts';
export { TextEditingController } from './inputs/editing/TextEditingController.ts';
export { onlyInto, type ToolbarOptions } from './inputs/editing/ToolbarOptions.ts';
export { typing } from './inputs/editing/typing.ts';
export { useController, useFocusNode, useHasFocus, useText } from './inputs/editing/useEditing.ts';
export { AttachmentInput } from './inputs/fields/AttachmentInput.tsx';
export { InputField } from './inputs/fields/InputField.tsx';
export { InputText, type InputTextProps } from './inputs/fields/InputText.tsx';
export { InputTextArea } from './inputs/fields/InputTextArea.tsx';
export { OptionItem } from './inputs/fields/OptionItem.tsx';
export { SecureInputText } from './inputs/fields/SecureInputText.tsx';
export { ErrorGuide, ErrorGuideContext, useErrorPlace } from './inputs/forms/ErrorGuide.ts';
export { FormState, SarvoForm, useFormField } from './inputs/forms/FormState.tsx';
export { scrollIntoView } from './inputs/scrollIntoView';
export { CheckboxMark } from './inputs/selection/CheckboxMark.tsx';
export { RadioCircle } from './inputs/selection/RadioCircle.tsx';
export { SarvoCheckbox } from './inputs/selection/SarvoCheckbox.tsx';
export { SarvoRadio } from './inputs/selection/SarvoRadio.tsx';
export { ToggleArea } from './inputs/selection/ToggleArea.tsx';
export { DynamicSlider } from './inputs/sliders/DynamicSlider.tsx';
export { SarvoSlider } from './inputs/sliders/SarvoSlider.tsx';
export { SlideToggle } from './inputs/sliders/SlideToggle.tsx';
export { useOwnerUpdate } from './inputs/useOwnerUpdate.ts';
export { useStart } from './inputs/useStart.ts';
export { useSubscription } from './inputs/useSubscription.ts';
export { DefaultListItemRow } from './lists/DefaultListItemRow.tsx';
export { ExpansionHeaderRow } from './lists/ExpansionHeaderRow.tsx';
export { GrowingList } from './lists/GrowingList.tsx';
export { type ChipAligment, ListItem } from './lists/ListItem.tsx';
export { ListItemRow } from './lists/ListItemRow.tsx';
export { ListItemRowExpandable } from './lists/ListItemRowExpandable.tsx';
export { MenuItemRow } from './lists/MenuItemRow.tsx';
export { PricedListItemRow } from './lists/PricedListItemRow.tsx';
export { SarvoList } from './lists/SarvoList.tsx';
export { UnorderedList } from './lists/UnorderedList.tsx';
export { YoutubeVideoPlayer } from './media/YoutubeVideoPlayer.tsx';
export {
  type InfoBlockData,
  type InfoBlockItemData,
  NonSelectableInfoBlockSmall,
} from './offers/NonSelectableInfoBlockSmall.tsx';
export { NonSelectableInfoBlockSmallSimple } from './offers/NonSelectableInfoBlockSmallSimple.tsx';
export { OfferBanner } from './offers/OfferBanner.tsx';
export { OfferCard } from './offers/OfferCard.tsx';
export { type ChipData, UsageRow } from './offers/UsageRow.tsx';
export { showSarvoBottomSheet } from './sheets/showSarvoBottomSheet.tsx';
export { ColorTheme, useColorTheme } from './themes/ColorTheme.tsx';
export {
  type ColorThemeData,
  type ColorToken,
  getDefaultColorThemeData,
} from './themes/ColorThemeData.ts';
export { argb, type Color, darken, withOpacity } from './themes/colors.ts';
export { pageWidth, radius, spacing, touchSize } from './themes/layout.ts';
export { ownColors } from './themes/ownColors.ts';
export { PlatformTheme, usePlatformTheme } from './themes/PlatformTheme.tsx';
export type { PlatformThemeData } from './themes/PlatformThemeData.ts';
export { TextStyleTheme, useTextStyleTheme } from './themes/TextStyleTheme.tsx';
export {
  getDefaultTextStyleThemeData,
  getFontFamily,
  type TextStyleName,
  type TextStyleThemeData,
} from './themes/TextStyleThemeData.ts';
export { lazyWidget } from './utils/lazyWidget.tsx';
export { motion } from './utils/motion.ts';
export { nativeDriver } from './utils/nativeDriver.ts';
export { pressedState } from './utils/pressedState.ts';
export { snapping } from './utils/snapping.ts';
export { useControlNames } from './utils/useControlNames.ts';
export { useInsets } from './utils/useInsets.ts';
export { usePageWidth } from './utils/usePageWidth.ts';
export { Alert, type BannerType } from './widgets/alert/Alert.tsx';
export { AnimatedClipRect } from './widgets/animation/AnimatedClipRect.tsx';
export { AppearAnimation } from './widgets/animation/AppearAnimation.tsx';
export { ExpandCollapse } from './widgets/animation/ExpandCollapse.tsx';
export { FirstShown } from './widgets/animation/FirstShown.tsx';
export { useFollowing } from './widgets/animation/useFollowing.ts';
export { SimpleBadge } from './widgets/badges/SimpleBadge.tsx';
export { ActionBelt, type IActionBeltItem } from './widgets/belt/ActionBelt.tsx';
export { actionBeltLoadingItems } from './widgets/belt/actionBeltLoadingItems.tsx';
export { FooterButton } from './widgets/buttons/FooterButton.tsx';
export { HeadingButton } from './widgets/buttons/HeadingButton.tsx';
export { HorizontalButtonsLayout } from './widgets/buttons/HorizontalButtonsLayout.tsx';
export { LinkButton } from './widgets/buttons/LinkButton.tsx';
export type { ButtonProps } from './widgets/buttons/PillButton.tsx';
export { PrimaryButton } from './widgets/buttons/PrimaryButton.tsx';
export { SarvoIconButton } from './widgets/buttons/SarvoIconButton.tsx';
export { SecondaryButton } from './widgets/buttons/SecondaryButton.tsx';
export { SmallButton } from './widgets/buttons/SmallButton.tsx';
export { TertiaryButton } from './widgets/buttons/TertiaryButton.tsx';
export { VerticalButtonsLayout } from './widgets/buttons/VerticalButtonsLayout.tsx';
export { chipThemes } from './widgets/chips/chipThemes.ts';
export { SarvoFilterChip } from './widgets/chips/SarvoFilterChip.tsx';
export { SelectableChip } from './widgets/chips/SelectableChip.tsx';
export { type ChipTheme, SimpleChip } from './widgets/chips/SimpleChip.tsx';
export { dialogWithProgressIndicator } from './widgets/dialogs/dialogWithProgressIndicator.tsx';
export { ModalPage } from './widgets/dialogs/ModalPage.tsx';
export { SarvoOverlay } from './widgets/dialogs/SarvoOverlay.tsx';
export { showInfoOverlay } from './widgets/dialogs/showInfoOverlay.tsx';
export { showNetworkIssueDialog } from './widgets/dialogs/showNetworkIssueDialog.tsx';
export { showNotice } from './widgets/dialogs/showNotice.ts';
export { showQuestion } from './widgets/dialogs/showQuestion.tsx';
export { showSarvoOverlay } from './widgets/dialogs/showSarvoOverlay.tsx';
export { askToLeave, mayLeaveAll, useIsChanged, useUnsaved } from './widgets/dialogs/useUnsaved.ts';
export { SarvoElevation } from './widgets/elevation/SarvoElevation.tsx';
export { HeadingTitle } from './widgets/headings/HeadingTitle.ts';
export { LabelValue } from './widgets/headings/LabelValue.tsx';
export { MainHeading } from './widgets/headings/MainHeading.tsx';
export { Section } from './widgets/headings/Section.tsx';
export { SectionHeading } from './widgets/headings/SectionHeading.tsx';
export { SectionTitle } from './widgets/headings/SectionTitle.tsx';
export { ShimmerTypography } from './widgets/headings/ShimmerTypography.tsx';
export { TitleLevel } from './widgets/headings/TitleLevel.ts';
export { Checkmark } from './widgets/icons/Checkmark.tsx';
export { SarvoIcon } from './widgets/icons/SarvoIcon.tsx';
export { type SarvoIconName, SarvoIcons } from './widgets/icons/SarvoIcons.ts';
export { TappableIcon } from './widgets/icons/TappableIcon.tsx';
export { AssetSvgImage } from './widgets/images/AssetSvgImage.tsx';
export { asImage } from './widgets/images/asImage.tsx';
export { type Pictures, registerPictures } from './widgets/images/assets.ts';
export { drawnFrom } from './widgets/images/drawnFrom.tsx';
export type { ImageFit } from './widgets/images/ImageFit.ts';
export { imageAcceptHeader, NetworkImage } from './widgets/images/NetworkImage.tsx';
export { NetworkSvgImage } from './widgets/images/NetworkSvgImage';
export { SvgPicture } from './widgets/images/SvgPicture';
export { DayDivider } from './widgets/list/DayDivider.tsx';
export { ListDivider } from './widgets/list/ListDivider.tsx';
export { ListTextDivider } from './widgets/list/ListTextDivider.tsx';
export { SarvoPadding } from './widgets/padding/SarvoPadding.tsx';
export { WrapGrid } from './widgets/padding/WrapGrid.tsx';
export { HoppingMascot, Loading } from './widgets/progress/Loading.tsx';
export { Processing } from './widgets/progress/Processing.tsx';
export { ProgressBar } from './widgets/progress/ProgressBar.tsx';
export { RoundGauge } from './widgets/progress/RoundGauge.tsx';
export { SarvoProgressIndicator } from './widgets/progress/SarvoProgressIndicator.tsx';
export { SarvoShimmer } from './widgets/progress/SarvoShimmer.tsx';
export { StatusGraph } from './widgets/progress/StatusGraph.tsx';
export { StepItem } from './widgets/progress/StepItem.tsx';
export { type TabModel, Tabs } from './widgets/tabs/Tabs.tsx';
export { Figure } from './widgets/text/Figure.tsx';
export { SarvoText } from './widgets/text/SarvoText.tsx';
export { SarvoTextSpan } from './widgets/text/SarvoTextSpan.tsx';
export { footers } from './widgets/toast/footers.ts';
export { MessageLayer } from './widgets/toast/MessageLayer.tsx';
export { SarvoSnackBar } from './widgets/toast/SarvoSnackBar.tsx';
export { showSarvoToast } from './widgets/toast/showSarvoToast.tsx';
export { showToast } from './widgets/toast/showToast.tsx';
