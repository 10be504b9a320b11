import { apiBaseUrl, invented, withoutSlash, withSlash } from './backEnd.ts';

/**
 * Where the app finds its services and pages. `.env.example` lists the variables. `EXPO_PUBLIC_API_URL` alone moves
 * every service that has no variable of its own; a phone or an emulator needs it, since its "localhost" is itself.
 *
 * The bundler writes the values into the app, and only where a variable is named in full. Left blank, a variable has its
 * default (`||`), unless blank says that the lender has no such thing (`??`).
 */
export const hosts = {
  apiBaseUrl,
  identityBaseUrl: withSlash(process.env.EXPO_PUBLIC_IDENTITY_URL || apiBaseUrl),
  imageBaseUrl: withoutSlash(process.env.EXPO_PUBLIC_IMAGE_URL || `${apiBaseUrl}image`),
  /** The flag service's version-1 root, and the key that names the environment to it. */
  flagApiRoot: withSlash(process.env.EXPO_PUBLIC_FLAG_URL || `${apiBaseUrl}flag-service/api/v1/`),
  flagEnvironmentKey: process.env.EXPO_PUBLIC_FLAG_KEY || 'localDevelopment000000',
  /** The portal of the lender's own staff. */
  insiderBaseUrl: withSlash(process.env.EXPO_PUBLIC_INSIDER_URL || `${apiBaseUrl}insider/`),
  /** Links that begin with one of these belong to the app. */
  webBaseUrl: withSlash(process.env.EXPO_PUBLIC_WEB_URL ?? 'https://app.tiro.example/'),
  dynamicLinkPrefix: withSlash(process.env.EXPO_PUBLIC_LINK_URL ?? invented('https://link.tiro.example/')),
  /** Links of campaign tests begin with it; customers' apps ignore them. */
  testLinkPrefix: withSlash(process.env.EXPO_PUBLIC_TEST_LINK_URL || 'https://link-test.tiro.example/'),
  /** Pages that need the camera: the registration, and all of the pay-later product. */
  registrationUrl: process.env.EXPO_PUBLIC_REGISTRATION_URL ?? invented('https://www.tiro.example/register'),
  payLaterUrl: withSlash(process.env.EXPO_PUBLIC_PAY_LATER_URL ?? invented('https://paylater.tiro.example/')),
  /** Opens an account for an order that waits to be paid; the token tells the page who sends the customer. */
  payLaterOnboardingUrl:
    process.env.EXPO_PUBLIC_PAY_LATER_ONBOARDING_URL ?? invented('https://paylater.tiro.example/onboarding'),
  payLaterToken: process.env.EXPO_PUBLIC_PAY_LATER_TOKEN ?? invented('test'),
  /** The lender's web site, which has the documents that texts name by their path: "/pdf/points-terms.pdf". */
  siteUrl: withSlash(process.env.EXPO_PUBLIC_SITE_URL ?? apiBaseUrl),
  privacyNoticeUrl: process.env.EXPO_PUBLIC_PRIVACY_URL ?? invented('https://www.tiro.example/privacy'),
  /** Tells about phones on instalments. */
  phoneOffersUrl: process.env.EXPO_PUBLIC_PHONE_OFFERS_URL ?? invented('https://www.tiro.example/phones'),
  /** Lists where instalments can be paid in cash. */
  paymentPointsUrl:
    process.env.EXPO_PUBLIC_PAYMENT_POINTS_URL ?? invented('https://www.tiro.example/payment-points'),
  /** Tells how instalments are paid by themselves. */
  autoDebitUrl: process.env.EXPO_PUBLIC_AUTO_DEBIT_URL ?? invented('https://www.tiro.example/auto-debit'),
  /** What the lender's partners offer to customers. */
  partnerOffersUrl: process.env.EXPO_PUBLIC_PARTNER_OFFERS_URL ?? invented('https://www.tiro.example/zone'),
  /** The gateway that opens a transfer in the app of a bank. */
  bankingAppsUrl: withoutSlash(process.env.EXPO_PUBLIC_BANKING_APPS_URL || `${apiBaseUrl}banking-apps`),
  /** Stand in for SDKs that browsers don't have: those of ZaloPay, GrabMoca, Payoo and banks, and of video calls. */
  providerPagesUrl: withSlash(process.env.EXPO_PUBLIC_PROVIDER_PAGES_URL ?? invented(`${apiBaseUrl}pay/`)),
  videoCallUrl: process.env.EXPO_PUBLIC_VIDEO_CALL_URL ?? invented(`${apiBaseUrl}video-call`),
  /** Tells holders what stands on their cards, and takes their PINs; the lender's staff have one to test. */
  cardGatewayUrl: withSlash(process.env.EXPO_PUBLIC_CARD_GATEWAY_URL || apiBaseUrl),
  testCardGatewayUrl: withSlash(process.env.EXPO_PUBLIC_TEST_CARD_GATEWAY_URL || apiBaseUrl),
  /** Lists the shops that finish an application by its code. */
  partnerStoresUrl: process.env.EXPO_PUBLIC_PARTNER_STORES_URL ?? invented('https://www.tiro.example/stores'),
  gamesUrl:
    process.env.EXPO_PUBLIC_GAMES_URL ??
    invented('https://games.tiro.example/?utm_source=gamev7&utm_medium=tiro'),
  /** Compares the prices of shops, for markets whose account menu leads there. */
  priceComparisonUrl:
    process.env.EXPO_PUBLIC_PRICE_COMPARISON_URL ?? invented('https://prices.tiro.example/'),
  /** Takes the browser's analytics events; empty sends none. */
  analyticsUrl: process.env.EXPO_PUBLIC_ANALYTICS_URL ?? `${apiBaseUrl}analytics`,
  /** Sends browsers what phones get as push messages; empty for none. */
  messagesUrl: process.env.EXPO_PUBLIC_MESSAGES_URL ?? `${apiBaseUrl}messages`,
  /** The live chat of another firm: its page, its service, and the bot that answers for the lender. */
  chatUrl: process.env.EXPO_PUBLIC_CHAT_URL ?? invented(`${apiBaseUrl}chat`),
  chatEndpoint: process.env.EXPO_PUBLIC_CHAT_ENDPOINT ?? invented('localhost:443'),
  chatBotCode: process.env.EXPO_PUBLIC_CHAT_BOT ?? invented('localDevelopment'),
  /** Answers with the asker's own address as plain text. */
  ipEchoUrl: process.env.EXPO_PUBLIC_IP_ECHO_URL || `${apiBaseUrl}ip-address`,
} as const;
