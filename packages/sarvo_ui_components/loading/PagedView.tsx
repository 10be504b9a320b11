import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { type PagedList, useBloc } from 'sarvo_bloc';
import { SarvoProgressIndicator, spacing } from 'sarvo_ui';
import { AdvancedRetryContainer } from '../errors/AdvancedRetryContainer.tsx';
import { PullToRefresh } from '../refresh/PullToRefresh';
import { BottomSpace, scrollsClearOfBar } from '../scaffold/BottomSpace.tsx';

interface PagedViewProps<T extends { readonly id: string }> {
  readonly list: PagedList<T>;
  readonly renderItem: (item: T, index: number, previous: T | undefined) => ReactElement;
  /** Stands in for a list without entries. */
  readonly empty?: ReactElement | undefined;
  /** Names the screen in analytics. */
  readonly screenName: string;
  /** The main navigation bar lies over its lower end. */
  readonly isTab?: boolean;
}

export function PagedView<T extends { readonly id: string }>(props: PagedViewProps<T>) {
  const { list, renderItem, empty, screenName, isTab = false } = props;
  const { items, isLoading, isError, hasReachedEnd } = useBloc(list);
  return (
    <AdvancedRetryContainer
      isLoading={isLoading && items === undefined}
      isLoaded={items !== undefined}
      isError={isError}
      onRetry={() => void list.retry()}
      screenName={screenName}
    >
      <PullToRefresh enabled isLoading={isLoading} onRefresh={() => void list.refresh()}>
        <FlatList
          // Also called while the list does not fill the screen.
          onEndReached={() => void list.loadMore()}
          onEndReachedThreshold={0.5}
          tabIndex={0}
          data={items}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => renderItem(item, index, items?.[index - 1])}
          ListEmptyComponent={empty}
          ListFooterComponent={
            <>
              {!hasReachedEnd && (
                <View style={styles.more}>
                  <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />
                </View>
              )}
              {isTab && <BottomSpace />}
            </>
          }
          style={[styles.list, isTab && scrollsClearOfBar]}
          contentContainerStyle={styles.content}
        />
      </PullToRefresh>
    </AdvancedRetryContainer>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingVertical: spacing.s },
  more: { alignItems: 'center', padding: spacing.m },
});
