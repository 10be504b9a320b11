import { memo, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { type Color, PageColumn, spacing, useColorTheme, useIsLowWindow } from 'sarvo_ui';
import { BlockBoundary, PullToRefresh, SarvoScaffold } from 'sarvo_ui_components';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { TabScrollView } from '../TabScrollView.tsx';
import { BackgroundWrapper } from './BackgroundWrapper.tsx';
import { HomeAppBar } from './HomeAppBar.tsx';
import { SkeletonLoading } from './SkeletonLoading.tsx';
import type { DashboardBlock } from './useBlocks.ts';

interface HomeViewProps {
  /** None while home loads. */
  readonly blocks: readonly DashboardBlock[];
  readonly action: (look: { readonly color: Color }) => ReactNode;
  /** They stick under the app bar, but in a low window; `isPinned` once they do. */
  readonly drawPendingActions: ((isPinned: boolean) => ReactNode) | undefined;
  readonly isRefreshing: boolean;
  readonly onRefresh: () => void;
}

const pinned = [1];
const none: number[] = [];

/** From here on the app bar is more white than red. */
const collapsedFrom = 40;

export function HomeView({ blocks, action, drawPendingActions, isRefreshing, onRefresh }: HomeViewProps) {
  const { white, backgroundGrey } = useColorTheme();
  const [offset] = useState(() => new Animated.Value(0));
  const [isCollapsed, setIsCollapsed] = useState(false);
  const [isPinned, setIsPinned] = useState(false);
  const [pinnedHeight, setPinnedHeight] = useState(0);
  const isLow = useIsLowWindow();
  const isLoading = blocks.length === 0;
  const follow = (y: number) => {
    offset.setValue(y);
    setIsCollapsed(y >= collapsedFrom);
    setIsPinned(y > spacing.m && !isLow);
  };
  const appBar = (
    <HomeAppBar {...{ offset, isCollapsed }} hasShadow={!isLow} action={isLoading ? undefined : action} />
  );
  return (
    <SarvoScaffold
      testID="__homeScreen__"
      backgroundColor={backgroundGrey}
      isFullBleed
      safeAreaSettings={{ left: true, top: true, right: true, bottom: false }}
      appBar={isLow && !isLoading ? undefined : appBar}
      body={
        isLoading ? (
          <PageColumn style={styles.loading}>
            <SkeletonLoading />
          </PageColumn>
        ) : (
          <PullToRefresh enabled isLoading={isRefreshing} onRefresh={onRefresh}>
            <TabScrollView
              // Always, and with both children: otherwise all others would be made anew when the first action comes.
              stickyHeaderIndices={isLow ? none : pinned}
              // What has the focus does not lie under them.
              style={{ scrollPaddingTop: isLow ? 0 : pinnedHeight } as ViewStyle}
              onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
              testID="__homeScreenScrollable__"
            >
              <View style={{ paddingBottom: drawPendingActions ? spacing.m : 0, backgroundColor: white }}>
                {isLow && appBar}
              </View>
              <View
                onLayout={({ nativeEvent }) => setPinnedHeight(nativeEvent.layout.height)}
                style={!isPinned && { backgroundColor: white }}
                testID="__homeScreenPedningActionsNew__"
              >
                {drawPendingActions && (
                  <PageColumn>
                    <BlockBoundary>{drawPendingActions(isPinned)}</BlockBoundary>
                  </PageColumn>
                )}
              </View>
              {blocks.map(({ id, Block }, index) => {
                const block = <HomeBlock key={id} Block={Block} />;
                return index === 0 ? <BackgroundWrapper key={id}>{block}</BackgroundWrapper> : block;
              })}
            </TabScrollView>
          </PullToRefresh>
        )
      }
    />
  );
}

/** Home is drawn with each screen that opens over it, and each way back. Its blocks follow what they show themselves. */
const HomeBlock = memo(function HomeBlock({ Block }: Pick<DashboardBlock, 'Block'>) {
  // But for the language: shortcuts, for one, are a table that reads its texts as it is built.
  useL10n(L10nTiroHome);
  return (
    <PageColumn>
      <BlockBoundary>
        <Block />
      </BlockBoundary>
    </PageColumn>
  );
});

const styles = StyleSheet.create({ loading: { flex: 1 } });
