/** "******5678": only who knows the number recognises it. */
export function maskRecipient(recipient: string): string {
  const shown = recipient.length < 6 ? 0 : 4;
  const hidden = recipient.length - shown;
  return '*'.repeat(hidden) + recipient.slice(hidden);
}
