import type { Dimensions } from 'sarvo_shared_core';

const keys = ['utm_campaign', 'utm_medium', 'utm_source', 'utm_term', 'utm_id', 'utm_content'];

/** What a link tells of the campaign that it belongs to. None for a link without a query. */
export function campaignIn(url: string): Dimensions | undefined {
  const start = url.indexOf('?');
  if (start < 0) return undefined;
  const query = new URLSearchParams(url.slice(start + 1));
  const entries = keys.map((key) => [key, query.get(key) ?? ''] as const);
  return Object.fromEntries(entries.filter(([, value]) => value !== ''));
}

export const isCampaignKey = (key: string): boolean => keys.includes(key);
