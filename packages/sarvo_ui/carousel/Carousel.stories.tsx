/*
 * Shows the three carousels of the kit in Storybook: the instalment strip, the paged carousel and
 * the card list, each in the states that change its layout. Plans holds its selection in state
 * because the strip leaves that to its owner. The other two share one sample card.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { radius, spacing } from '../themes/layout.ts';
import { SarvoShimmer } from '../widgets/progress/SarvoShimmer.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { CardList } from './CardList.tsx';
import { InstallmentPlan } from './InstallmentPlan.tsx';
import { PagedCarousel } from './PagedCarousel.tsx';

const meta = { title: 'Kit/Carousels', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

export const Plans: StoryObj = {
  // A named function with a capital letter, so that React's lint rules take it for a component and
  // allow hooks.
  render: function Plans() {
    // Starts on one of the plans below; the strip marks a tile only if its number equals this one.
    const [selected, setSelected] = useState(6);
    const plans = [3, 6, 9, 12, 18, 24, 36];
    return (
      <View style={{ paddingVertical: spacing.m }}>
        <InstallmentPlan title="Số kỳ trả góp" plans={plans} selected={selected} onSelected={setSelected} />
      </View>
    );
  },
};

function Card({ title }: { readonly title: string }) {
  const { white, grey7 } = useColorTheme();
  // The right margin is the gap between neighbours, since the carousels are given no gap of their
  // own here. It equals the margin of 12 that CardList passes to its snapping. The fixed height
  // keeps the empty loading card as high as a filled one.
  const card = { height: 160, marginRight: 12, padding: spacing.m, borderWidth: 1, borderRadius: radius.m };
  return (
    <View tabIndex={0} style={{ ...card, borderColor: grey7, backgroundColor: white }}>
      <SarvoText.subtitle1>{title}</SarvoText.subtitle1>
    </View>
  );
}

/**
 * The first two differ in `hasDepth` alone, for comparison. The third has pages 240 wide and
 * passes half of what is left as `peek`: in a window 400 wide that is (400 - 240) / 2 = 80.
 */
export const Pages: StoryObj = {
  render: function Pages() {
    const { width } = useWindowDimensions();
    // The titles double as keys through `keyOf`, so they have to differ from one another.
    const pages = ['Vay tiền mặt', 'Thẻ tín dụng', 'Trả góp 0 %'];
    return (
      <View style={{ gap: spacing.xl }}>
        {[false, true].map((hasDepth) => (
          <PagedCarousel
            key={String(hasDepth)}
            pages={pages}
            keyOf={(page) => page}
            width={width}
            hasDepth={hasDepth}
            drawPage={(page) => (
              <View style={{ paddingLeft: spacing.m, paddingTop: spacing.m }}>
                <Card title={page} />
              </View>
            )}
          />
        ))}
        <PagedCarousel
          pages={pages}
          keyOf={(page) => page}
          width={240}
          peek={(width - 240) / 2}
          page={1}
          drawPage={(page) => <Card title={page} />}
        />
      </View>
    );
  },
};

/**
 * Four cards scroll, while a single one takes the full page width and stands in a plain view. On a
 * page 400 wide each of the four gets 0.9 × 400 = 360. The last list is loading: it draws three
 * placeholders whatever the item count, so 0 does no harm.
 */
export const Cards: StoryObj = {
  render: () => (
    <View style={{ gap: spacing.m, paddingVertical: spacing.m }}>
      {[4, 1].map((itemCount) => (
        <CardList
          key={itemCount}
          isLoading={false}
          itemCount={itemCount}
          itemBuilder={(index) => <Card title={`Khoản vay ${index + 1}`} />}
          loadingItemBuilder={() => null}
        />
      ))}
      <CardList
        isLoading
        itemCount={0}
        itemBuilder={() => null}
        loadingItemBuilder={() => (
          <SarvoShimmer isLoading>
            <Card title="" />
          </SarvoShimmer>
        )}
      />
    </View>
  ),
};
