const env = process.env;

/** What the app's own settings must agree with. */
export const settings = {
  clientId: env.IDENTITY_CLIENT_ID ?? 'ofv-fgbm-rfbizx-srb',
  clientSecret: env.IDENTITY_CLIENT_SECRET ?? 'plume-vorax',
  port: Number(env.PORT ?? 4010),
};
