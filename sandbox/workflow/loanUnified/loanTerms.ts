import type { AddedService } from '../../customers/Contract.ts';
import { flag, integer } from '../Field.ts';
import type { Flow } from '../Flow.ts';

export const chosenAmount = integer();
export const chosenTerm = integer(12);

/** Percent a month. */
export const interest = 2.2;

/** What the customer chose, or else what they were offered. */
export const amountOf = ({ get, initData }: Flow): number =>
  get(chosenAmount) ?? (Number(initData.maxAmount) || 20_000_000);

export const termOf = ({ get }: Flow): number => get(chosenTerm) ?? 12;

const names: Readonly<Record<Service, readonly [vietnamese: string, english: string]>> = {
  ppi: ['Gói An tâm Tài chính', 'Payment Protection Insurance'],
  ci: ['Bảo hiểm Bệnh hiểm nghèo', 'Critical Illness'],
  hoco: ['Bảo hiểm Trang thiết bị Nội thất', 'Home Contents'],
  norvik: ['Norvik', 'Norvik'],
  norviklite: ['Gói Bảo vệ sức khỏe', 'Norvik Health Lite'],
};

/** Đồng a month: a part of the amount, or the same for everybody. */
const prices = { ppi: 0.002, ci: 45_000, hoco: 25_000, norvik: 99_000, norviklite: 59_000 };
type Service = keyof typeof prices;

export const isAdded: Readonly<Record<Service, ReturnType<typeof flag>>> = {
  ppi: flag(),
  ci: flag(),
  hoco: flag(),
  norvik: flag(),
  norviklite: flag(),
};

/** The larger bundles are for larger loans. */
export const servicesFor = (flow: Flow): readonly Service[] =>
  amountOf(flow) >= 25_000_000 ? ['ppi', 'ci', 'hoco', 'norvik', 'norviklite'] : ['ppi', 'ci', 'hoco'];

export const priceOf = (service: Service, flow: Flow): number =>
  prices[service] < 1 ? Math.round(prices[service] * amountOf(flow)) : prices[service];

export const addedTo = (flow: Flow): readonly Service[] =>
  servicesFor(flow).filter((service) => flow.get(isAdded[service]));

/** As the contract lists them. */
export const servicesOf = (flow: Flow): readonly AddedService[] =>
  addedTo(flow).map((service) => {
    const [vietnamese, english] = names[service];
    return { vietnamese, english, price: priceOf(service, flow) };
  });

/** The one rule: equal parts of the amount, each with interest on all of it, and the services. */
export function instalmentOf(flow: Flow, services = addedTo(flow)): number {
  const part = (amountOf(flow) / termOf(flow)) * (1 + (interest / 100) * termOf(flow));
  return services.reduce((sum, service) => sum + priceOf(service, flow), Math.round(part));
}
