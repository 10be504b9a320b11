/** On the icon of an installed app. Browsers that have none do nothing. */
export async function showBadge(count: number): Promise<void> {
  await navigator.setAppBadge?.(count).catch(() => {});
}
