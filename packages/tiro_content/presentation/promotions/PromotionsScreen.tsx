/*
 * Lists promotions page by page, with tabs by category where the feature flag allows them. The
 * selected category is the screen's only own state: choosing a tab sets it, and it goes into both
 * the paged request and the key beside it. Categories load separately and are given to PagedView
 * beside the list, so a failure of either can be retried from one place. Cards track the tap and
 * push the detail screen.
 */
import { ok } from 'neverthrow';
import { useCallback, useState } from 'react';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IEnumerationsRepository, useFeatureFlag } from 'sarvo_shared_core';
import { useColorTheme } from 'sarvo_ui';
import {
  CategoryTabs,
  categoryTabsHeight,
  PagedView,
  SarvoAppBar,
  SarvoScaffold,
  useLoaded,
  usePaged,
} from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { PromotionHeader } from '../../domain/Promotion.ts';
import { ContentScreens } from '../../domain/screens.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { promotionsRepository } from '../../infrastructure/promotionsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { IconWithText } from '../shared/IconWithText.tsx';
import { PromotionHeaderCard } from './PromotionHeaderCard.tsx';

/**
 * Stands for no filter. It serves as a tab id and never goes to the repository, which gets
 * undefined in its place.
 */
const all = 'allCategoryId';

/** One of the main screen's tabs: what the lender offers at the moment. */
export function PromotionsScreen() {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const { backgroundGreyLight } = useColorTheme();
  const [category, setCategory] = useState(all);
  // With the flag off, the categories load gives undefined without a request, and the tabs stay
  // away.
  const hasCategories = useFeatureFlag('us_76983_promos_display_categories');
  // Without them there is still the whole list.
  const categories = useLoaded(
    async () => (hasCategories ? di.get(IEnumerationsRepository).getPromosCategories() : ok(undefined)),
    String(hasCategories),
  );
  // The category is passed a second time as the key, so that a change of tab is seen as a
  // different list and not as more pages of the same one.
  const list = usePaged(
    (page) => promotionsRepository(di).getPromos(category === all ? undefined : category, page),
    category,
  );
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('appPromosScreenView'));

  // Kept the same between renders while navigator and track stay the same, so choosing a tab does
  // not hand the list a new row renderer.
  const drawCard = useCallback(
    (promotion: PromotionHeader, index: number) => (
      <PromotionHeaderCard
        promotion={promotion}
        onTap={() => {
          // Position from zero, then id: the first card, with id 7, is sent as 0_7.
          track('appPromosScreenPromoClick', { promotion: `${index}_${promotion.id}` });
          void navigator.pushTyped(ContentScreens.PromotionDetailScreen, {
            arguments: { promoId: promotion.id },
          });
        }}
      />
    ),
    [navigator, track],
  );
  // The tab for everything is there even when the categories failed or came back empty, so a
  // length of 1 means there is nothing to choose from. One real category makes it 2, and the tabs
  // stay.
  const tabs = [
    { id: all, key: 'all', title: l10n.promotionsAllCategory },
    ...(categories.value?.items ?? []),
  ];
  // They have their place from the first, or the promotions would move as they come.
  const hasTabs = hasCategories && (categories.isLoading || tabs.length > 1);
  return (
    <SarvoScaffold
      testID="promos_screen"
      backgroundColor={backgroundGreyLight}
      appBar={
        <SarvoAppBar
          title={l10n.promotionsTitle}
          leading="none"
          bottomHeight={hasTabs ? categoryTabsHeight + 1 : 0}
          bottom={
            hasTabs ? (
              <CategoryTabs
                tabs={tabs.map((tab) => ({ ...tab, testID: `__promoTab_${tab.key}` }))}
                selectedId={category}
                onSelected={({ id }, index) => {
                  // The key is tracked, not the id: the first tab sends all, not allCategoryId.
                  // The index fits because the tabs are drawn from this array in the same order.
                  track('appPromosScreenCategoryClick', { category: tabs[index]?.key ?? '' });
                  setCategory(id);
                }}
              />
            ) : undefined
          }
        />
      }
      body={
        <PagedView
          list={list}
          renderItem={drawCard}
          beside={categories}
          screenName="promos_screen"
          testID="__promos_headers__"
          empty={
            <IconWithText
              asset="assets/coupons.svg"
              size={128}
              title={l10n.promotionsEmptyTitle}
              text={l10n.promotionsEmptyDescription}
            />
          }
        />
      }
    />
  );
}
