import './assets/pictures.ts';

export { SarvoCheckbox, SarvoRadio } from 'sarvo_ui';
export { BottomDivider } from './appbars/BottomDivider.tsx';
export type { MainNavigationBarItem } from './appbars/MainNavigationBarItem.ts';
export { QRBackground } from './appbars/QRBackground.tsx';
export { SarvoAppBar, type SarvoAppBarLeading } from './appbars/SarvoAppBar.tsx';
export { SarvoFlexibleAppBar } from './appbars/SarvoFlexibleAppBar.tsx';
export { AssistantChip } from './buttons/AssistantChip.tsx';
export { CircularIconButton } from './buttons/CircularIconButton.tsx';
export { SarvoImageCard } from './cards/SarvoImageCard.tsx';
export { showBlockingDialog } from './dialogs/showBlockingDialog.tsx';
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
export { Markdown } from './markdown/Markdown.tsx';
export { type ListMenuItem, MenuListView } from './menu/MenuListView.tsx';
export { PullToRefresh } from './refresh/PullToRefresh';
export { BottomSpace } from './scaffold/BottomSpace.tsx';
export { DismissKeyboardOnScroll } from './scaffold/DismissKeyboardOnScroll.tsx';
export { SafeAreaCustomSettings } from './scaffold/SafeAreaCustomSettings.ts';
export { SarvoScaffold } from './scaffold/SarvoScaffold.tsx';
export { StickyFooterShadow } from './scaffold/StickyFooterShadow.tsx';
export { useScrollReport } from './scaffold/scrollReport.ts';
