import { err, ok } from 'neverthrow';
import { ReplaySubject } from 'rxjs';
import type { Translations } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ILocalizationRepository } from '../domain/ILocalizationRepository.ts';
import { LocaleInfo } from '../domain/LocaleInfo.ts';
import { LocalizationFailure } from '../domain/LocalizationFailure.ts';
import { LocalizationBloc } from './LocalizationBloc.ts';
import { LocalizationEvent } from './LocalizationState.ts';

const viVn = new LocaleInfo('vi', 'VN');
const enVn = new LocaleInfo('en', 'VN');

beforeEach(() => Messages.setLocale('vi_VN'));

function setUp(stored: LocaleInfo | null = null) {
  const selectedLocale = new ReplaySubject<LocaleInfo>(1);
  const repository = {
    selectedLocale,
    loadSelectedLocale: async () => stored,
    setLocale: vi.fn(async (locale: LocaleInfo) => selectedLocale.next(locale)),
    getLocalization: vi.fn<ILocalizationRepository['getLocalization']>(async (_, contentLanguage) =>
      ok({ etag: '', contentLanguage, translations: new Map([['tiro_ui', { 'tiro_ui.title': 'T' }]]) }),
    ),
  };
  const bloc = new LocalizationBloc(repository, {
    getPackageInfo: async () => ({ appName: '', packageName: '', version: '1.4.0', buildNumber: '' }),
    getUserAgent: async () => '',
    getDeviceId: async () => '',
  });
  const delivered: Translations[] = [];
  bloc.addTranslationListener((translations) => delivered.push(translations));
  const start = async () => {
    bloc.add(LocalizationEvent.initLocale([viVn, enVn], 'tiro', []));
    await settled();
  };
  return { bloc, repository, delivered, start };
}
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

test('the first start takes the first language of the build, without keeping it as a choice', async () => {
  const { bloc, repository, delivered, start } = setUp();
  await start();
  expect(bloc.state).toMatchObject({ selectedLocale: viVn, translationsLoadedAt: expect.any(Number) });
  expect(repository.setLocale.mock.calls).toEqual([[viVn, false]]);
  expect(repository.getLocalization.mock.calls).toEqual([['tiro', 'vi-VN', '1.4.0']]);
  expect(delivered.map(({ language }) => language)).toEqual(['vi-VN']);
  expect([delivered[0]?.forPackage('tiro_ui'), delivered[0]?.forPackage('other')]).toEqual([
    { 'tiro_ui.title': 'T' },
    {},
  ]);
});

test.each([
  [new LocaleInfo('EN', 'vn'), enVn],
  [new LocaleInfo('en', 'US'), enVn],
  [new LocaleInfo('fr', 'FR'), viVn],
])('the stored %s becomes %s', async (stored, selected) => {
  const { bloc, repository, start } = setUp(stored);
  await start();
  expect(bloc.state.selectedLocale).toEqual(selected);
  expect(Messages.locale).toBe(selected.toLanguageTag().replace('-', '_'));
  expect(repository.setLocale).not.toHaveBeenCalled();
});

test('another language is there at once, however slow the download of texts', async () => {
  const { bloc, repository, start } = setUp(viVn);
  repository.getLocalization.mockReturnValue(new Promise(() => {}));
  await start();
  bloc.add(LocalizationEvent.setLocale(enVn, true));
  await settled();
  expect([bloc.state.selectedLocale, Messages.locale]).toEqual([enVn, 'en_VN']);
});

test('the language already shown is not loaded again', async () => {
  const { bloc, repository, start } = setUp(viVn);
  await start();
  bloc.add(LocalizationEvent.setLocale(viVn, true));
  await settled();
  expect(repository.getLocalization).toHaveBeenCalledOnce();
});

test('without an answer the packages keep the texts they have', async () => {
  const { bloc, repository, delivered, start } = setUp(viVn);
  repository.getLocalization.mockResolvedValue(err(LocalizationFailure.notFound()));
  await start();
  expect([delivered, bloc.state.translationsLoadedAt]).toEqual([[], undefined]);
});
