import type { RepaymentRelContract } from 'tiro_domain';

const others = ['bnpl', 'vastro', 'payLater'] as const;

/** What kind of account it is. The list of payments says so in one field, the product's own pages in the other. */
export function accountProduct({
  kubProductType,
  contractType,
}: RepaymentRelContract): 'creditCard' | (typeof others)[number] {
  const names = [kubProductType, contractType].map((name) => name?.toLowerCase());
  return others.find((product) => names.includes(product.toLowerCase())) ?? 'creditCard';
}
