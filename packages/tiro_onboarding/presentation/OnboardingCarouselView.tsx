/*
 * Draws the first-start screen: four pictures to swipe through, with three buttons below. It knows
 * nothing of tracking or navigation and reports through its callbacks. The picture area is
 * measured first, and the carousel appears on the render after that, with the measured size passed
 * on to each page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  PagedCarousel,
  PrimaryButton,
  pageDotsHeight,
  SecondaryButton,
  TertiaryButton,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroOnboarding } from 'tiro_onboarding_core/parts';
import { CarouselPage } from './CarouselPage.tsx';

interface OnboardingCarouselViewProps {
  /** Hears of the new page and its label for analytics: the English title, in every language. */
  readonly onPageChanged: (page: number, label: string) => void;
  readonly onCreateAccount: () => void;
  readonly onLogin: () => void;
  readonly onContinueAsGuest: () => void;
}

/**
 * The three button callbacks are gathered in on, apart from onPageChanged, which is wrapped to add
 * the label of the page.
 */
export function OnboardingCarouselView({ onPageChanged, ...on }: OnboardingCarouselViewProps) {
  const l10n = useL10n(L10nTiroOnboarding);
  // Undefined until the first layout, and so long no carousel is drawn. The height is stored less
  // pageDotsHeight, so the pages don't claim the strip the dots need.
  const [room, setRoom] = useState<{ readonly width: number; readonly height: number }>();
  // The order matters to the screen, which asks for a permission at index 1. Each testID is also
  // the key of its page and must stay unique. The picture is a bare name: manage_loans_and_cards
  // becomes assets/svg/manage_loans_and_cards.svg when drawn, and that path must be one registered
  // in pictures.ts. Labels go to analytics and are not translated.
  const pages = [
    {
      title: l10n.onboardingPackageCarouselStepOne,
      description: l10n.onboardingPackageCarouselStepOneDesc,
      label: 'personalized_offers',
      picture: 'personalized_offers',
      testID: '__onboardingPersonalisedOffers__',
    },
    {
      title: l10n.onboardingPackageCarouselStepTwo,
      description: l10n.onboardingPackageCarouselStepTwoDesc,
      label: 'manage_loans_&_cards_easily',
      picture: 'manage_loans_and_cards',
      testID: '__onboardingPurchasingPower__',
    },
    {
      title: l10n.onboardingPackageCarouselStepThree,
      description: l10n.onboardingPackageCarouselStepThreeDesc,
      label: 'quick_payment_by_application',
      picture: 'quick_payment_by_application',
      testID: '__onboardingAchievemnts__',
    },
    {
      title: l10n.onboardingPackageCarouselStepFour,
      description: l10n.onboardingPackageCarouselStepFourDesc,
      label: 'best_promotions_near_you',
      picture: 'best_promotions_near_you',
      testID: '__onboardingCommunityDeals__',
    },
  ];
  return (
    <SarvoScaffold
      testID="__onboardingCarouselScreen__"
      body={
        <StickyFooterShadow
          content={
            <>
              <View
                style={styles.pictures}
                onLayout={({ nativeEvent: { layout } }) =>
                  setRoom({ width: layout.width, height: layout.height - pageDotsHeight })
                }
              >
                {room && (
                  <PagedCarousel
                    pages={pages}
                    keyOf={({ testID }) => testID}
                    width={room.width}
                    hasDepth
                    onPageChanged={(page) => onPageChanged(page, pages[page]?.label ?? '')}
                    drawPage={({ picture, ...page }) => (
                      <CarouselPage {...page} picture={`assets/svg/${picture}.svg`} room={room} />
                    )}
                  />
                )}
              </View>
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    testID="__createAccountButton__"
                    text={l10n.createAccountButton}
                    onPressed={on.onCreateAccount}
                  />
                }
                secondaryButton={
                  <SecondaryButton testID="__loginButton__" text={l10n.loginButton} onPressed={on.onLogin} />
                }
                tertiaryButton={
                  <TertiaryButton
                    testID="__continueAsGuestButton__"
                    text={l10n.continueAsGuestButton}
                    onPressed={on.onContinueAsGuest}
                  />
                }
              />
            </>
          }
        />
      }
    />
  );
}

/**
 * The basis of 0 keeps the height of the content out of the sum. The pages take their height from
 * this box, so a box sized by its pages would depend on its own result.
 */
const styles = StyleSheet.create({
  // As high as the buttons leave it. In a low window, all scrolls rather than that the text gives way.
  pictures: { flexGrow: 1, flexBasis: 0, minHeight: 180 },
});
