import './assets/pictures.ts';

export { SarvoCheckbox, SarvoIconButton, SarvoRadio, showSarvoBottomSheet } from 'sarvo_ui';
export { BottomDivider } from './appbars/BottomDivider.tsx';
export type { MainNavigationBarItem } from './appbars/MainNavigationBarItem.ts';
export { QRBackground } from './appbars/QRBackground.tsx';
export { SarvoAppBar, type SarvoAppBarLeading } from './appbars/SarvoAppBar.tsx';
export { SarvoFlexibleAppBar } from './appbars/SarvoFlexibleAppBar.tsx';
export { AssistantChip } from './buttons/AssistantChip.tsx';
export { CircularIconButton } from './buttons/CircularIconButton.tsx';
export { SarvoImageCard } from './cards/SarvoImageCard.tsx';
export { SelectableContainerWithCheckbox } from './containers/SelectableContainerWithCheckbox.tsx';
export { SelectableContainerWithoutCheckbox } from './containers/SelectableContainerWithoutCheckbox.tsx';
export { SelectableContainerWithRadio } from './containers/SelectableContainerWithRadio.tsx';
export { showBlockingDialog } from './dialogs/showBlockingDialog.tsx';
export { AdvancedRetryContainer } from './errors/AdvancedRetryContainer.tsx';
export { GenericError } from './errors/GenericError.tsx';
export { InsiderBanner } from './errors/InsiderBanner.tsx';
export { Countdown } from './inputs/countdown/Countdown.tsx';
export { CountdownFormatted } from './inputs/countdown/CountdownFormatted.tsx';
export {
  formatByHours,
  formatByMinutes,
  formatBySeconds,
  twoDigits,
} from './inputs/countdown/formatDuration.ts';
export { DateTextInputFormatter } from './inputs/date/DateTextInputFormatter.ts';
export { InputDate } from './inputs/date/InputDate.tsx';
export { NumberTextField } from './inputs/fields/NumberTextField.tsx';
export { NumericTextInputFormatter } from './inputs/fields/NumericTextInputFormatter.ts';
export { PhoneTextField, type PhoneTextFieldProps } from './inputs/fields/PhoneTextField.tsx';
export { StyledTextField } from './inputs/fields/StyledTextField.tsx';
export { SecureNumericKeyboard } from './inputs/keypad/SecureNumericKeyboard.tsx';
export { SearchBar } from './inputs/search/SearchBar.tsx';
export { RadioButtonListTile } from './inputs/selection/RadioButtonListTile.tsx';
export { SelectionControl } from './inputs/selection/SelectionControl.tsx';
export { L10nSarvoUiComponents } from './l10n/L10nSarvoUiComponents.ts';
export { LabeledText } from './labels/LabeledText.tsx';
export { Markdown } from './markdown/Markdown.tsx';
export { type ListMenuItem, MenuListView } from './menu/MenuListView.tsx';
export { CircleWithText } from './progress/CircleWithText.tsx';
export { EmptyStateRow } from './progress/EmptyStateRow.tsx';
export { GreyShimmer } from './progress/GreyShimmer.tsx';
export { JugglingVelmora } from './progress/JugglingVelmora.tsx';
export { LoadingVelmora } from './progress/LoadingVelmora.tsx';
export { OverlayContainer } from './progress/OverlayContainer.tsx';
export { ProgressContainer } from './progress/ProgressContainer.tsx';
export { RetryContainer } from './progress/RetryContainer.tsx';
export { RetryWidget } from './progress/RetryWidget.tsx';
export { SearchFailed } from './progress/SearchFailed.tsx';
export { PullToRefresh } from './refresh/PullToRefresh';
export { BottomSpace } from './scaffold/BottomSpace.tsx';
export { DismissKeyboardOnScroll } from './scaffold/DismissKeyboardOnScroll.tsx';
export { SafeAreaCustomSettings } from './scaffold/SafeAreaCustomSettings.ts';
export { SarvoScaffold } from './scaffold/SarvoScaffold.tsx';
export { StickyFooterShadow } from './scaffold/StickyFooterShadow.tsx';
export { useScrollReport } from './scaffold/scrollReport.ts';
export { AppForceUpdateScreen } from './screens/AppForceUpdateScreen.tsx';
export type { AppForceUpdateScreenArguments } from './screens/AppForceUpdateScreenArguments.ts';
export { InfoBody, type InfoBodyProps } from './screens/InfoBody.tsx';
export type { InfoImage } from './screens/InfoImage.ts';
export { InfoScreen } from './screens/InfoScreen.tsx';
export { WaitingScreen } from './screens/WaitingScreen.tsx';
