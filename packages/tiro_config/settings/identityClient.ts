/** By what the identity service knows the app. Every copy of the app holds it: it proves nothing of the customer. */
export const identityClient = {
  clientId: process.env.EXPO_PUBLIC_IDENTITY_CLIENT_ID ?? 'ofv-fgbm-rfbizx-srb',
  clientSecret: process.env.EXPO_PUBLIC_IDENTITY_CLIENT_SECRET ?? 'plume-vorax',
  scope: 'qzd-tiro-api qzd-user-profile offline_access',
} as const;
