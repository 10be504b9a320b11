import type { Result } from 'neverthrow';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AdvancedRetryContainer } from 'sarvo_ui_components';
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

/** What the contract of an account says, two facts in a row. */
export function AccountFacts<T>({ load, factsOf, screenName }: AccountFactsProps<T>) {
  const { details } = useL10n(L10nTiroSelfService);
  const { value, isError, reload } = useProductContent(load);
  return (
    <View style={isError && styles.failed}>
      <AdvancedRetryContainer isError={isError} onRetry={reload} screenName={screenName}>
        <LabelValueGridSection title={details} items={factsOf(value)} isLoading={value === undefined} />
      </AdvancedRetryContainer>
    </View>
  );
}

const styles = StyleSheet.create({ failed: { height: 412 } });
