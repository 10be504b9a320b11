interface CardLink {
  readonly target: 'manage' | 'loyalty';
  /** Nothing where the link names no contract. */
  readonly contractNumber: string | undefined;
}

const segments = { manage: 'manage_card', loyalty: 'loyalty_dashboard' } as const;

/** Where a link like "https://…/credit_card/manage_card/42" leads. Campaigns wrap it in one of their own. */
export function readCardLink(link: string): CardLink {
  const wrapped = URL.canParse(link) ? new URL(link).searchParams.get('af_dp') : null;
  const text = wrapped ?? link;
  const target = text.includes(segments.manage) ? 'manage' : 'loyalty';
  const parts = text.replace(/[?#].*/s, '').split('/');
  const index = parts.indexOf(segments[target]);
  return { target, contractNumber: (index >= 0 && parts[index + 1]) || undefined };
}
