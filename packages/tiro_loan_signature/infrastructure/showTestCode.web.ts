/** Whoever tests a build that was made for it need not wait for a text message. */
export async function showTestCode(code: string | undefined): Promise<void> {
  if (process.env.EXPO_PUBLIC_SHOW_TEST_CODES !== 'true' || !code) return;
  if ((await Notification.requestPermission()) !== 'granted') return;
  new Notification('OTP CODE', { body: `OTP ${code}`, tag: '1' });
}
