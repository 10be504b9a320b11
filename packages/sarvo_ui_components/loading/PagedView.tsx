import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type PagedList, useBloc } from 'sarvo_bloc';
import { GrowingList, SarvoProgressIndicator, SarvoText, spacing } from 'sarvo_ui';
import { AdvancedRetryContainer } from '../errors/AdvancedRetryContainer.tsx';
import { PullToRefresh } from '../refresh/PullToRefresh';
import { BottomSpace, useScrollsClearOfBar } from '../scaffold/BottomSpace.tsx';
import type { LoadedContent } from './useLoaded.ts';

interface PagedViewProps<T extends { readonly id: string }> {
  readonly list: PagedList<T>;
  /** `previous` is the entry above. A new function draws every row anew. */
  readonly renderItem: (item: T, index: number, previous: T | undefined) => ReactElement;
  /** Stands in for a list without entries. */
  readonly empty?: ReactElement | undefined;
  /** Says what is being waited for, until there are entries. */
  readonly loadingText?: string;
  /** Looks like the next page, until that has come. */
  readonly more?: ReactNode;
  /** What the page shows beside the list. If it could not be had, it is asked for again with the list. */
  readonly beside?: LoadedContent<unknown>;
  /** Names the screen in analytics. */
  readonly screenName: string;
  readonly testID?: string;
}

/** A list that loads on while the customer reads, and until it fills the screen. */
export function PagedView<T extends { readonly id: string }>(props: PagedViewProps<T>) {
  const { list, renderItem, empty, loadingText, more, beside, screenName, testID } = props;
  const { items, isLoading, isError, hasReachedEnd, isOutdated } = useBloc(list);
  const clearOfBar = useScrollsClearOfBar();
  const reload = (loadList: () => Promise<void>) => {
    void loadList();
    if (beside?.isError) beside.reload();
  };
  return (
    <AdvancedRetryContainer
      isLoading={isLoading && (items ? isOutdated : loadingText === undefined)}
      isLoaded={items !== undefined}
      isError={isError}
      onRetry={() => reload(() => list.retry())}
      screenName={screenName}
    >
      <PullToRefresh enabled isLoading={isLoading} onRefresh={() => reload(() => list.refresh())}>
        <ScrollView
          tabIndex={0}
          keyboardShouldPersistTaps="handled"
          style={[styles.list, clearOfBar]}
          contentContainerStyle={styles.content}
          testID={testID}
        >
          {items?.length === 0 && empty}
          <GrowingList
            items={items ?? []}
            keyOf={list.keyOf}
            renderItem={renderItem}
            onEnd={isLoading || isError || hasReachedEnd ? undefined : () => void list.loadMore()}
          />
          {!hasReachedEnd &&
            (items && more ? (
              <View aria-hidden>{more}</View>
            ) : (
              <View style={styles.more}>
                <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />
                {items === undefined && loadingText !== undefined && (
                  <SarvoText.body2 textAlign="center">{loadingText}</SarvoText.body2>
                )}
              </View>
            ))}
          <BottomSpace />
        </ScrollView>
      </PullToRefresh>
    </AdvancedRetryContainer>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Room for what stands in for an empty list.
  content: { flexGrow: 1, paddingVertical: spacing.s },
  more: { alignItems: 'center', gap: spacing.s, padding: spacing.m },
});
