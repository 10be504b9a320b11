import type { Result } from 'neverthrow';
import { useL10n } from 'sarvo_l10n';
import { LoadedPart } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { type LabelValueDto, LabelValueGridSection } from '../page/LabelValueGridSection.tsx';
import { useProductContent } from '../page/useProductContent.ts';

interface AccountFactsProps<T> {
  readonly load: () => PromiseLike<Result<T, unknown>>;
  /** Of no account while it loads. */
  readonly factsOf: (account: T | undefined) => readonly LabelValueDto[];
  /** Names the section in analytics. */
  readonly screenName: string;
}

/** What the contract of an account says, two facts in a row. The documents below it are there without it. */
export function AccountFacts<T>({ load, factsOf, screenName }: AccountFactsProps<T>) {
  const { details } = useL10n(L10nTiroSelfService);
  return (
    <LoadedPart
      content={useProductContent(load)}
      screenName={screenName}
      placeholder={<LabelValueGridSection title={details} items={factsOf(undefined)} isLoading />}
    >
      {(account) => <LabelValueGridSection title={details} items={factsOf(account)} />}
    </LoadedPart>
  );
}
