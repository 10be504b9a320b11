import type { SarvoCore } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { hosts } from 'tiro_config';
import type { DeeplinkModel } from 'tiro_domain';
import { LinkContext } from './LinkContext.ts';
import { OpenedLink } from './OpenedLink.ts';
import { rules } from './rules.ts';

/** Opens the screen that a link stands for. A link without one opens nothing. */
export async function openLink(core: SarvoCore, model: DeeplinkModel): Promise<void> {
  const link = new OpenedLink(model, hosts.webBaseUrl);
  // Queries may hold what a payment is taken with.
  core.di.get(Logger).d(`DeeplinkResolver.build.decodedLink: ${link.text.split('?')[0]}`);
  const rule = rules.find(([matches]) => matches(link));
  await rule?.[1](new LinkContext(core, link));
}
