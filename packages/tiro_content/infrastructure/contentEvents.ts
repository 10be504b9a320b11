import { eventTable } from 'tiro_tracking';

export const contentEvents = eventTable(
  {
    home_dashboard: {
      homeDashboardBlogPostView: ['view', 'blogpost'],
      homeDashboardBlogPostClick: 'blogpost_{post}',
      homeDashboardBlogPostViewAllClick: 'blogpost_view_all',
    },
    screen_view: {
      blogScreenBlogPostView: ['view', 'blog_detail_{post}'],
      appPromosScreenView: ['view', 'promos_screen'],
      appPromosDetailScreenView: ['view', 'promo_item_{promotion}'],
      contactUsScreenView: ['view', 'contact_us'],
      grievanceOfficerScreenView: ['view', 'contact_us_grievance_officer'],
      helpCenterScreenView: ['view', 'help_center'],
      helpCenterSearchScreenView: ['view', 'help_center_search'],
      faqCategorySearchScreenView: ['view', 'faq_category_search'],
      faqCategoryScreenView: ['view', 'faq_category_{topic}'],
      faqDetailScreenView: ['view', 'faq_detail_{faq}'],
    },
    blog_section_content: {
      blogScreenBackButtonClick: 'blog_con_back',
      blogScreenBlogPostClick: 'blog_content_{post}',
      blogScreenCategoryClick: 'blog_category_{category}',
    },
    promos_screen: {
      appPromosScreenPromoClick: 'promo_item_{promotion}',
      appPromosScreenCategoryClick: 'promo_category_{category}',
    },
    promo_item: {
      appPromosScreenGetStartedClick: 'get_started_{promotion}',
    },
    contact_us: {
      contactUsGoBackClick: 'go_back',
      contactUsHelpCenterClick: 'help_center',
      contactUsChatClick: 'chat',
      contactUsWebClick: 'web',
      contactUsWhatsappClick: 'whatsapp',
      contactUsFacebookClick: 'facebook',
      contactUsInstagramClick: 'instagram',
      contactUsTwitterClick: 'twitter',
      contactUsMessengerClick: 'messenger',
      contactUsZaloClick: 'zalo',
      contactUsEmailClick: 'email',
      contactUsCustomerServiceClick: 'customer_service',
      contactUsCardKivoPaylaterClick: 'card_kivo_paylater_products',
      contactUsCollectionsClick: 'collections',
      contactUsGrievanceOfficerClick: 'grievance_officer',
    },
    contact_us_grievance_officer: {
      grievanceOfficerScreenGoBackClick: 'go_back',
      grievanceOfficerScreenEmailClick: 'email',
      grievanceOfficerScreenLandlineClick: 'landline',
    },
    help_center: {
      helpCenterClickGoBack: 'go_back',
      helpCenterClickSearch: 'search',
      helpCenterClickChat: 'chat',
      helpCenterClickContactUs: 'contact_us',
      helpCenterClickFaqCategory: 'faq_category_{topic}',
      helpCenterClickFaq: 'faqs_{faq}',
      faqCategorySearchFaqClick: 'faqs_{faq}',
    },
    help_center_search: {
      helpCenterSearchClickFaq: 'faq_{faq}',
    },
    faq_category: {
      faqCategoryClickGoBack: 'go_back_{topic}',
      faqCategoryClickSearch: 'search_{topic}',
      faqCategoryClickChat: 'chat',
      faqCategoryClickFaq: 'faq_{faq}',
      faqCategoryClickContactUs: 'contact_us_{topic}',
    },
    faq_detail: {
      faqDetailClickGoBack: 'go_back_{faq}',
      faqDetailClickHelpfulYes: 'helpful_yes_{faq}',
      faqDetailClickHelpfulNo: 'helpful_no_{faq}',
      faqDetailClickContactUs: 'contact_us_{faq}',
    },
  },
  { tells: ['cd_signon_status'] },
);
