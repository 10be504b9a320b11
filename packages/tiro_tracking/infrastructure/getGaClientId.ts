/** By what web analytics knows this installation. None where the app was built without its SDK. */
export async function getGaClientId(): Promise<string | undefined> {
  const { sdks } = await import('./sdks/sdks');
  return (await sdks.ga360?.getClientId()) || undefined;
}
