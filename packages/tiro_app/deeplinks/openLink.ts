import type { SarvoCore } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { hosts } from 'tiro_config';
import { DeeplinkContext } from './DeeplinkContext.ts';
import type { DeeplinkModel } from './DeeplinkModel.ts';
import { OpenedDeeplink } from './OpenedDeeplink.ts';
import { rules } from './rules.ts';
import { tellCampaign } from './tellCampaign.ts';

/** Opens the screen that a link stands for. A link without one opens nothing. */
export async function openLink(core: SarvoCore, model: DeeplinkModel): Promise<void> {
  const link = new OpenedDeeplink(model, hosts.webBaseUrl);
  // Queries may hold what a payment is taken with.
  core.di.get(Logger).d(`DeeplinkResolver.build.decodedLink: ${link.text.split('?')[0]}`);
  // Links of the developers' campaign tests open nothing.
  if (link.text.includes(hosts.testLinkPrefix)) return;
  if (model.hasUtmParams) void tellCampaign(core.di, model);
  core.navigator.stack.interruptions.next();
  const rule = rules.find(([matches]) => matches(link));
  await rule?.[1](new DeeplinkContext(core, link));
}
