/*
 * Draws summary elements from JSON definitions and checks both the text they show and the events
 * they send. draw parses a definition, opens a screen with it and feeds value changes back into
 * the form, so that a tick on the consent box reaches the confirm button as it does in use. shown
 * then reads the text of the front screen, with its hard spaces made plain to keep the expected
 * texts easy to write.
 */
import { act, screen } from '@testing-library/react';
import { JsonFormManager } from 'dynamic_forms';
import { FormRenderer } from 'dynamic_forms/rendering';
import { ErrorObserver, type ServiceLocator } from 'sarvo_core';
import { CurrencyFormatter, IFeatureFlagRepository } from 'sarvo_shared_core';
import { recordingLogger, testFlags } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { summaryElements } from './summaryElements.ts';

// The expected amounts, such as 1.000 ₫, are in this currency.
CurrencyFormatter.init('vnd');

/**
 * The form has to know the types without a view too, such as a commodity, which its section draws
 * as part of itself. Entries made by renderer carry their class in Type; the others are the class.
 */
const types = summaryElements.map((it) => ('View' in it ? it.Type : it));
const renderers = summaryElements.filter((it) => 'View' in it);

/** Shows an element, and gives what it sends. */
async function draw(definition: object) {
  const forms = new JsonFormManager(recordingLogger());
  // The spread comes last, so a definition with an id of its own replaces 'shown'.
  forms.init(JSON.stringify({ id: 'shown', ...definition }), types);
  const sent: unknown[] = [];
  const { repository, change } = testFlags();
  const { form } = forms;
  if (!form) throw new Error('The definition has no form');
  await openScreen(
    <FormRenderer
      form={form}
      renderers={renderers}
      fallback={({ error }) => String(error)}
      dispatch={(event) => {
        // Noted before a change is applied, so sent keeps the order of dispatch. 'continue' is
        // noted and alters nothing in the form.
        sent.push(event.case);
        const changes = event.case === 'changeMultipleValues' ? event.changes : [];
        // A changeValue event is itself the one change, while changeMultipleValues carries a list.
        // Other events leave the list empty.
        for (const it of event.case === 'changeValue' ? [event] : changes) forms.changeValue(it);
      }}
    />,
    {
      register: (locator: ServiceLocator) => {
        locator.registerSingleton(IFeatureFlagRepository, repository);
      },
    },
  );
  // act lets React finish the redraw that a flag causes before the test looks at the screen again.
  return { forms, sent, setFlags: (flags: Parameters<typeof change>[0]) => act(async () => change(flags)) };
}

/** The texts of the screen in front. */
const shown = () =>
  document
    .querySelector('[tabindex="-1"][aria-hidden="false"]')
    ?.textContent?.replaceAll('\u00a0', ' ')
    .trim();

test('nobody goes on before they say that all is right', async () => {
  const { forms, sent } = await draw({ '@name': 'loanSignatureProductSummary' });
  // Without the tick the button has no handler, so this tap sends nothing.
  await tap(screen.getByTestId('__summaryConfirm__'));
  expect(sent).toEqual([]);
  await tap(screen.getByTestId('__summaryConsent__'));
  await tap(screen.getByTestId('__summaryConfirm__'));
  // The tick gives the first event. Confirming gives the other two, with the values ahead of
  // 'continue'.
  expect(sent).toEqual(['changeValue', 'changeMultipleValues', 'continue']);
  expect(forms.form?.getProperty('vastroLoaded').value).toBe(true);
});

test('where the lender asks for no such word, confirming gives it', async () => {
  const { forms } = await draw({ '@name': 'loanSignatureProductSummary', showConsent: false });
  expect(screen.queryByTestId('__summaryConsent__')).toBeNull();
  await tap(screen.getByTestId('__summaryConfirm__'));
  expect(forms.form?.getProperty('consent').value).toBe(true);
});

test('nobody confirms a summary of which a part could not be shown', async () => {
  // The failure is provoked here, so it is kept from the real observer.
  vi.spyOn(ErrorObserver, 'onError').mockReturnValue();
  // A commodity has a type but no renderer: it can be read, but not drawn as a component of its
  // own. With showConsent false, a missing tick cannot be what holds the button back.
  const components = [{ '@name': 'loanSignatureCommodity' }];
  const { sent } = await draw({ '@name': 'loanSignatureProductSummary', showConsent: false, components });
  await tap(screen.getByTestId('__summaryConfirm__'));
  expect(sent).toEqual([]);
});

/**
 * The first fee has no label and goes by its code, F1. The second is hidden: the financed amount
 * leaves it out, yet the instalment plan lists both.
 */
const fees = [
  { '@name': 'loanSignatureFee', code: 'F1', amount: 1000 },
  { '@name': 'loanSignatureFee', label: 'Phí ẩn', amount: 2000, isVisible: false },
];

test.each([
  ['FinancedAmount', { fees }, 'Tổng số tiền cho vayF11.000 ₫'],
  ['FinancedAmount', { totalPrice: 5000 }, 'Tổng số tiền cho vayGiá tiền5.000 ₫'],
  [
    'InstalmentPlan',
    { fees, showPaymentInfo: 'false', interestRate: '9.125', dueDate: '2024-05-07' },
    'Chi tiếtF11.000 ₫Phí ẩn2.000 ₫Lãi suất9,13%Ngày đến hạnNgày 7 mỗi tháng',
  ],
  [
    'Details',
    { interestRate: '12.50', flatInterestRate: '12.5', annualisedInterestRate: 12, signDate: '2027-01-06' },
    'Chi tiếtLãi suất phẳng12,50%Lãi suất năm12%Lãi suất12,5%Hạn ký hợp đồng06/01/2027',
  ],
  [
    'PersonalInformation',
    { fullName: 'Lan', dateOfBirth: '1990-02-03' },
    'Thông tin cá nhânHọ và tênLanNgày sinh03/02/1990',
  ],
])('the section %s writes %j', async (name, properties, text) => {
  await draw({ '@name': `loanSignatureProductSummary${name}Section`, ...properties });
  expect(shown()).toBe(text);
});

test('goods are listed one by one on request', async () => {
  const item = { '@name': 'loanSignatureCommodityItem', label: 'Tủ lạnh', amount: 7000 };
  await draw({
    '@name': 'loanSignatureProductSummaryFinancedAmountSection',
    commodities: [{ '@name': 'loanSignatureCommodity', label: 'Điện máy', items: [item] }],
  });
  expect(shown()).not.toContain('Tủ lạnh');
  await tap(screen.getByRole('button', { name: /Tổng giá trị hàng hóa/ }));
  expect(shown()).toBe('Tổng giá trị hàng hóa-Điện máyTủ lạnh7.000 ₫');
});

test('how much a card may pay appears with its flag, and only where there is a document', async () => {
  const limits = { '@name': 'loanSignatureProductSummaryCardLimitSection' };
  const { setFlags } = await draw({
    '@name': 'loanSignatureProductSummary',
    components: [limits, { ...limits, url: 'https://a.test/limits.pdf' }],
  });
  expect(screen.queryByRole('link')).toBeNull();
  // Naming the flag is enough, even with undefined as its value. The section without a url still
  // gives no link, hence one and not two.
  await setFlags({ us_58088_credit_card_limit: undefined });
  expect(screen.getAllByRole('link')).toHaveLength(1);
});
