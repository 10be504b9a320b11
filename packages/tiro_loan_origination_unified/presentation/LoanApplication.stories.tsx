/*
 * Shows the loan application in its typical states without a back-end. One small form is built
 * from JSON when the module loads, and each story lays its own changes over the initial state and
 * hands that to `LoanApplication` with callbacks that do nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { JsonFormManager } from 'dynamic_forms';
import { copyWith } from 'sarvo_bloc';
import {
  initialLoanOriginationUnifiedState,
  type LoanOriginationUnifiedState,
} from '../application/LoanOriginationUnifiedState.ts';
import { GeneralForm } from '../domain/elements/journeyElements.ts';
import { journeyElements } from '../elements.tsx';
import { LoanApplication } from './LoanApplication.tsx';

const meta = { title: 'Screens/Loan application', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * Only elements that bring a `View` can draw something, so the others are left out.
 */
const renderers = journeyElements.filter((it) => 'View' in it);
const forms = new JsonFormManager({ w: act });
const welcome = {
  '@name': 'generalForm',
  title: 'Đăng ký vay',
  text: 'Hồ sơ chỉ mất vài phút. Bạn có thể dừng lại và tiếp tục bất cứ lúc nào.',
};
// The form is parsed here and read on the next statement; the order matters because `form` is
// taken out of the manager just once.
forms.init(JSON.stringify(welcome), [GeneralForm]);
const { form } = forms;

/**
 * `changes` is spread last and so wins over `isInitLoading: false`: `Opening` is loading although
 * the default here says otherwise.
 */
const show = (changes: Partial<LoanOriginationUnifiedState>): StoryObj => ({
  render: () => (
    <LoanApplication
      state={copyWith(initialLoanOriginationUnifiedState, { isInitLoading: false, ...changes })}
      renderers={renderers}
      dispatch={act}
      onRetry={act}
      onReport={act}
      onClose={act}
    />
  ),
});

export const Opening = show({ isInitLoading: true });
export const OpenedByALink = show({ isInitLoading: true, isDeeplink: true });
export const Step = show({ form });
export const Submitted = show({ form, isInitLoading: true });
export const Unsent = show({ form, isNetworkError: true });
export const Failed = show({ isError: true, canReportError: true });
/**
 * With 17 seconds left, the page shows the countdown text and its main button gets no action.
 */
export const TooSoon = show({ isError: true, secondsToRetry: 17 });
