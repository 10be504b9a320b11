/** Whoever tests a build that was made for it need not wait for a text message. */
export async function showTestCode(code: string | undefined): Promise<void> {
  if (process.env.EXPO_PUBLIC_SHOW_TEST_CODES !== 'true' || !code) return;
  const { requestPermissionsAsync, scheduleNotificationAsync } = await import('expo-notifications');
  if (!(await requestPermissionsAsync()).granted) return;
  await scheduleNotificationAsync({
    identifier: '1',
    content: { title: 'OTP CODE', body: `OTP ${code}` },
    trigger: null,
  });
}
