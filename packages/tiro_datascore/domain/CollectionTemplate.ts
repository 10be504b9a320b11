/** What the back-end wants collected at an occasion. */
export interface CollectionTemplate {
  readonly id: string;
  readonly eventCode: string;
  readonly items?: readonly DataSet[] | undefined;
}

interface DataSet {
  readonly name: string;
  readonly fields?:
    | readonly { readonly name: string; readonly consentCode?: string | undefined }[]
    | undefined;
}

/** Of all consents that the template's fields need, each once. */
export function consentCodesOf({ items = [] }: CollectionTemplate): readonly string[] {
  const codes = items.flatMap(({ fields = [] }) => fields.map(({ consentCode = '' }) => consentCode));
  return [...new Set(codes)];
}

/** Of the consent that the customer is asked for. */
export const consentToAskFor = ({ items }: CollectionTemplate): string =>
  items?.[0]?.fields?.[0]?.consentCode ?? 'GENERAL';
