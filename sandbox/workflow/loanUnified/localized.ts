/** A text that the app shows in the customer's language. */
export const localized = (vietnamese: string, english: string) => ({
  '@name': 'localizedText',
  defaultText: vietnamese,
  localizations: [
    { '@name': 'localizedTextItem', localeType: 'vietnamese', text: vietnamese },
    { '@name': 'localizedTextItem', localeType: 'english', text: english },
  ],
});

type Texts = readonly [vietnamese: string, english: string];

/** What a customer can choose from, by code. */
export const codeList = (
  texts: Readonly<Record<string, Texts>>,
  maxCounts: Readonly<Record<string, number>> = {},
) =>
  Object.entries(texts).map(([code, text]) => ({
    '@name': 'codeListItem',
    code,
    text: localized(...text),
    maxCount: maxCounts[code],
  }));
