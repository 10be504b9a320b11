import { eventTable } from 'tiro_tracking';

/** What customers do on the main screen. */
export const dashboardEvents = eventTable(
  {
    home_dashboard: {
      homeDashboardLoginRegisterClick: 'login_register',
      homeDashboardInboxClick: 'inbox',
      homeDashboardActionBeltView: ['view', 'action_belt_{item}'],
      homeDashboardActionBeltClick: 'action_belt_{item}',
      homeDashboardPromotionBannerView: ['view', 'promotion_banner_{banner}'],
      homeDashboardPromotionBannerSwipe: ['swipe', 'promotion_banner_{banner}'],
      homeDashboardPromotionBannerClick: 'promotion_banner_{banner}',
      homeDashboardGamesBannerView: ['view', 'games_banner'],
      homeDashboardGamesBannerClick: 'games_banner',
      homeDashboardPosLoanBannerView: ['view', 'pos_loan_banner'],
      homeDashboardPosLoanBannerClick: 'pos_loan_banner',
      homeDashboardInstallmentsOverviewBannerView: ['view', 'installments_overview_banner'],
      homeDashboardInstallmentsOverviewViewAllClick: 'installments_overview_view_all',
      homeDashboardFinancialLiteracyItemView: ['view', 'financial_tips_{post}'],
      homeDashboardFinancialLiteracyItemClick: 'financial_tips_{post}',
      homeDashboardFinancialLiteracyViewAllClick: 'financial_tips_view_all',
    },
    bottom_navigation: {
      homeMainNavigationItemClick: 'bottom_nav_{tab}',
      homeMainNavigationVelmoraClick: 'bottom_nav_velmora',
      homeVelmoraAssistantItemClick: 'velmora_{item}',
      homeVelmoraAssistantExitClick: 'velmora_exit',
    },
    screen_view: {
      homeDashboardView: ['view', 'home_dashboard'],
      appFeedbackSuggestionsView: ['view', 'feedback_suggestions'],
      appFeedbackNegativeView: ['view', 'feedback_suggestions_negative'],
      appFeedbackCompleteView: ['view', 'feedback_suggestions_complete'],
    },
    feedback_suggestions: {
      appFeedbackThumbUpClick: 'thumb_up',
      appFeedbackThumbDownClick: 'thumb_down',
      appFeedbackSubmitClick: 'submit',
    },
    feedback_suggestions_negative: {
      appFeedbackNegativeImproveOptionClick: 'improve_options_{category}',
      appFeedbackNegativeSubmitClick: 'submit',
    },
    feedback_suggestions_complete: {
      appFeedbackDoneClick: 'done',
    },
  },
  { tells: ['cd_signon_status'] },
);
