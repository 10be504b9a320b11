/*
 * Runs LocalizationBloc against a mocked repository and the real Messages of sarvo_l10n, so the
 * outcome shows both in the bloc's state and in an accessor's text. The mocked setLocale feeds the
 * selectedLocale stream as the real storage does, which closes the loop from a choice to
 * selectedLanguageObtained. Events are handled asynchronously, hence settled() between adding and
 * checking.
 */
import { err, ok } from 'neverthrow';
import { ReplaySubject } from 'rxjs';
import { accessor, type LocaleName, locales, Messages } from 'sarvo_l10n';
import { settled } from 'sarvo_shared_core/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ILocalizationRepository } from '../domain/ILocalizationRepository.ts';
import { LocaleInfo } from '../domain/LocaleInfo.ts';
import { LocalizationFailure } from '../domain/LocalizationFailure.ts';
import { LocalizationBloc } from './LocalizationBloc.ts';
import { LocalizationEvent } from './LocalizationState.ts';

const viVn = new LocaleInfo('vi', 'VN');
const enVn = new LocaleInfo('en', 'VN');
const offline = new Error('offline');

/**
 * The built-in texts of every locale come through this one mock, so a test can make the next loads
 * fail with mockRejectedValueOnce.
 */
const load = vi.fn(async (_: LocaleName) => ({ default: { title: 'Built in' } }));
const texts = accessor<{ readonly title: string }>({
  package: 'test',
  operations: [],
  catalogues: Object.fromEntries(locales.map((locale) => [locale, () => load(locale)])) as Record<
    LocaleName,
    () => ReturnType<typeof load>
  >,
});

// Messages outlives each test: without this the 'T' that the first one delivers for vi-VN could
// still be there where another expects 'Built in'.
beforeEach(async () => {
  await Messages.setLocale('vi_VN');
  Messages.deliver('vi-VN', {});
});

function setUp(stored: LocaleInfo | null = null) {
  // Like the real storage, it replays the latest choice to whoever subscribes late, and has
  // nothing to replay before the first.
  const selectedLocale = new ReplaySubject<LocaleInfo>(1);
  const repository = {
    selectedLocale,
    loadSelectedLocale: async () => stored,
    setLocale: vi.fn(async (locale: LocaleInfo) => selectedLocale.next(locale)),
    getLocalization: vi.fn<ILocalizationRepository['getLocalization']>(async (_, contentLanguage) =>
      ok({ etag: '', contentLanguage, translations: { 'test.title': 'T' } }),
    ),
  };
  const bloc = new LocalizationBloc(repository, {
    getPackageInfo: async () => ({ appName: '', packageName: '', version: '1.4.0', buildNumber: '' }),
    getUserAgent: async () => '',
    getDeviceId: async () => '',
  });
  const start = async () => {
    bloc.add(LocalizationEvent.initLocale([viVn, enVn], 'tiro', []));
    await settled();
  };
  return { bloc, repository, start };
}

// With nothing stored, initLocale adds a setLocale for viVn with false. The repository publishes
// it, and only then are texts asked for, with the version from getPackageInfo.
test('the first start takes the first language of the build, without keeping it as a choice', async () => {
  const { bloc, repository, start } = setUp();
  await start();
  expect(bloc.state).toMatchObject({ selectedLocale: viVn, translationsLoadedAt: expect.any(Number) });
  expect(repository.setLocale.mock.calls).toEqual([[viVn, false]]);
  expect(repository.getLocalization.mock.calls).toEqual([['tiro', 'vi-VN', '1.4.0']]);
  expect(texts.title).toBe('T');
});

// EN-vn matches en-VN whatever the case, en-US falls back to the same language, and fr-FR, with no
// match at all, gets the first locale offered. The correction is not written back.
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

// A download that never ends shows that no handler waits for it.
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

// The failure ends the loading before anything is delivered and before the time is set, so the
// built-in text stays.
test('without an answer the packages keep the texts they have', async () => {
  const { bloc, repository, start } = setUp(viVn);
  repository.getLocalization.mockResolvedValue(err(LocalizationFailure.notFound()));
  await start();
  expect([texts.title, bloc.state.translationsLoadedAt]).toEqual(['Built in', undefined]);
});

// After the failure selectedLocale is still vi-VN, so en-PH is not taken for the language already
// shown when it is chosen again, and hasChangeFailed is cleared before the new attempt.
test('a language whose texts cannot be had changes nothing, and can be chosen again', async () => {
  const { bloc, repository } = setUp(viVn);
  const enPh = new LocaleInfo('en', 'PH');
  bloc.add(LocalizationEvent.initLocale([viVn, enPh], 'tiro', []));
  load.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
  bloc.add(LocalizationEvent.setLocale(enPh, true));
  await settled();
  expect(bloc.state).toMatchObject({ selectedLocale: viVn, hasChangeFailed: true });
  expect([Messages.locale, repository.setLocale.mock.calls]).toEqual(['vi_VN', []]);

  bloc.add(LocalizationEvent.setLocale(enPh, true));
  await settled();
  expect(bloc.state).toMatchObject({ selectedLocale: enPh, hasChangeFailed: false });
  expect(Messages.locale).toBe('en_PH');
});

// The state takes vi-VN from Messages, where beforeEach set it. As setLocale is not called, the
// stored id-ID remains for the next start.
test('the app starts in the language that it has when the chosen one cannot be had', async () => {
  const { bloc, repository } = setUp(new LocaleInfo('id', 'ID'));
  load.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
  bloc.add(LocalizationEvent.initLocale([viVn, new LocaleInfo('id', 'ID')], 'tiro', []));
  await settled();
  expect([bloc.state.selectedLocale, Messages.locale]).toEqual([viVn, 'vi_VN']);
  expect(repository.setLocale).not.toHaveBeenCalled();
});
