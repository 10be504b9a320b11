/** Makes a label of a text that customers read: "Pay now!" gives "pay_now". Letters with marks become "_". */
export function getFormattedAnalyticsText(text: string): string {
  const words = text
    .trim()
    .toLowerCase()
    .replace(/[^\s\w]/g, ' ');
  return words.trim().replaceAll(' ', '_');
}
