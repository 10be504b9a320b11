/*
 * Shows one promotion in full, with its sections, related promotions and a footer button that
 * opens its target. The screen starts two loads by the same id: the promotion itself decides what
 * LoadedView shows, while the related ones join the page whenever they arrive. PromotionPage lays
 * out the loaded data and hands a tap on a related card back up to the screen, which owns
 * navigation and tracking. Subsection draws each expandable part.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  asImage,
  ExpansionHeaderRow,
  FooterButton,
  ListDivider,
  SarvoText,
  SectionDivider,
  spacing,
  useColorTheme,
  usePageWidth,
} from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import type { Promotion, PromotionHeader, PromotionSubsection } from '../../domain/Promotion.ts';
import { ContentScreens, type PromotionsScreenArguments } from '../../domain/screens.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { promotionsRepository } from '../../infrastructure/promotionsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { HeroPage } from '../shared/HeroPage.tsx';
import { PromotionHeaderCard, Validity } from './PromotionHeaderCard.tsx';

export function PromotionDetailScreen({ promoId }: PromotionsScreenArguments) {
  const { di, navigator } = useSarvoCore();
  const { promotionsGetStarted } = useL10n(L10nTiroContent);
  const promotions = promotionsRepository(di);
  // Only this load reaches LoadedView, so its state alone decides whether the page can be drawn.
  const content = useLoaded(() => promotions.getPromoById(promoId));
  // Without a value, while loading or after a failure, the list is empty and the page leaves out
  // the related block. Passing this load to LoadedView as well would make the promotion wait for
  // it.
  const { value: related = [] } = useLoaded(() => promotions.getRelatedPromos(promoId));
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('appPromosDetailScreenView', { promotion: promoId }));

  // The event goes out before the link is opened, as opening it may lead away from this screen.
  const getStarted = ({ id, targetUrl }: Promotion) => {
    track('appPromosScreenGetStartedClick', { promotion: id });
    void di.get(IDeeplinkService).deeplinkOrLaunch(targetUrl);
  };
  // Replaces this screen instead of stacking another on it. Going from promotion 1 to 2 to 3
  // leaves one detail screen, and going back leads to where the customer came from.
  const openRelated = ({ id }: PromotionHeader) =>
    void navigator.pushReplacementTyped(ContentScreens.PromotionDetailScreen, { arguments: { promoId: id } });
  return (
    <SarvoScaffold
      testID="__promotionDetailScreen__"
      appBar={<SarvoAppBar showBottomDivider={false} />}
      body={
        <LoadedView content={content} screenName="promo_detail_screen">
          {(promotion) => {
            // Built anew when the related promotions arrive, as the render function reads them
            // from the screen. An empty targetUrl leaves the footer out, and an empty ctaBtnText
            // falls back to the general label.
            const page = <PromotionPage promotion={promotion} related={related} onTapRelated={openRelated} />;
            return (
              <StickyFooterShadow
                content={page}
                footer={
                  promotion.targetUrl !== '' && (
                    <FooterButton
                      text={promotion.ctaBtnText || promotionsGetStarted}
                      onPressed={() => getStarted(promotion)}
                    />
                  )
                }
              />
            );
          }}
        </LoadedView>
      }
    />
  );
}

interface PromotionPageProps {
  readonly promotion: Promotion;
  readonly related: readonly PromotionHeader[];
  readonly onTapRelated: (promotion: PromotionHeader) => void;
}

/**
 * Each block brings its own divider: no subsections means no section divider, and the thin
 * dividers stand only between subsections, so three of them get two.
 */
function PromotionPage({ promotion, related, onTapRelated }: PromotionPageProps) {
  const { promotionsRelatedPromos } = useL10n(L10nTiroContent);
  const { textSecondary } = useColorTheme();
  const { title, description, imageUrl, subsections } = promotion;
  return (
    <HeroPage imageUrl={imageUrl}>
      <View style={styles.heading}>
        <SarvoText.header6 role="heading" aria-level={1}>
          {title}
        </SarvoText.header6>
        <SarvoText.body2 color={textSecondary}>{description}</SarvoText.body2>
        <Validity {...promotion} />
      </View>
      {subsections.length > 0 && <SectionDivider />}
      {subsections.map((subsection, index) => (
        <Fragment key={subsection.title}>
          {index > 0 && <ListDivider />}
          <Subsection subsection={subsection} isFirst={index === 0} />
        </Fragment>
      ))}
      {related.length > 0 && (
        <>
          <SectionDivider />
          <SarvoText.subtitle1 role="heading" aria-level={2} style={styles.related}>
            {promotionsRelatedPromos}
          </SarvoText.subtitle1>
          <View testID="__related_promos_headers__">
            {related.map((it) => (
              <PromotionHeaderCard key={it.id} promotion={it} onTap={() => onTapRelated(it)} />
            ))}
          </View>
        </>
      )}
    </HeroPage>
  );
}

interface SubsectionProps {
  readonly subsection: PromotionSubsection;
  readonly isFirst: boolean;
}

/**
 * The first subsection starts open and the others closed. An empty imageUrl leaves only the text.
 */
function Subsection({ subsection: { title, description, imageUrl }, isFirst }: SubsectionProps) {
  // Takes off the padding on both sides, so that the image fills the row exactly, at half its
  // width in height. If spacing.m were 16, a page 392 wide would give an image of 360 by 180.
  const width = usePageWidth() - 2 * spacing.m;
  return (
    <ExpansionHeaderRow title={title} initiallyExpanded={isFirst} testID={`__promotion_section_${title}__`}>
      <View style={styles.subsection}>
        {imageUrl !== '' && asImage(imageUrl, { width, height: width / 2, fit: 'cover' })}
        <SarvoText.body2>{description}</SarvoText.body2>
      </View>
    </ExpansionHeaderRow>
  );
}

/**
 * The horizontal padding of subsection must stay in step with the width worked out in Subsection.
 */
const styles = StyleSheet.create({
  heading: { gap: spacing.s, padding: spacing.m },
  subsection: { gap: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  related: { padding: spacing.m, paddingBottom: spacing.s },
});
