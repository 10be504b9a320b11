import { Messages } from './Messages.ts';
import { type CatalogueLoaders, PackageTexts } from './PackageTexts.ts';

/** What a gap in a text is filled with. */
export type Text = string | number;

/** The names of those texts of a package that have no gaps: `TextKey<typeof L10nSarvoOtp>`. */
export type TextKey<M> = { [K in keyof M]: M[K] extends string ? K : never }[keyof M];

interface AccessorOptions {
  readonly package: string;
  readonly catalogues: CatalogueLoaders;
  /** The members that take arguments. */
  readonly operations: readonly string[];
}

/**
 * Reads a package's texts: `L10nSarvoOtp.okGotIt`, `L10nSarvoOtp.otpPhonePastNote(phone)`.
 * Every read looks anew, first among the texts that the back-end sent, then in the catalogue.
 */
export function accessor<M extends object>(options: AccessorOptions): M {
  const texts = new PackageTexts(options.package, options.catalogues);
  Messages.add(texts);
  const operations = new Set(options.operations);

  const read = (member: string, values: readonly Text[]): string => {
    const message = texts.find(Messages.locale, member);
    if (message === undefined) return member;
    const isProperty = !operations.has(member);
    const key = `${options.package}.${message.key}`;
    if (isProperty && Messages.showsKeys) return key;
    return fill(Messages.delivered(key) ?? message.text, values);
  };

  return new Proxy({} as M, {
    get: (_, member) => {
      if (typeof member === 'symbol') return undefined;
      return operations.has(member) ? (...values: Text[]) => read(member, values) : read(member, []);
    },
  });
}

/** What is counted: the texts have no singular of it. */
const counted = /\{(\d+)\}( (?:day|digit|installment|merchant|month|result|term|voucher|year))s\b/g;

function fill(template: string, values: readonly Text[]): string {
  if (values.length === 0) return template;
  const given = (number: string) => values[Number(number) - 1];
  return template
    .replace(counted, (many, number: string, one: string) =>
      String(given(number)) === '1' ? `{${number}}${one}` : many,
    )
    .replace(/\{(\d+)\}/g, (gap, number: string) => String(given(number) ?? gap));
}
