import { ServiceLocator } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { namedClients } from '../namedClients.ts';
import { registerApiClients } from '../registerApiClients.ts';

/** What a repository needs: every API, before a back-end that answers as `respond` says, and a logger. */
export function testServices(respond: Parameters<typeof testClient>[0]) {
  const { client, backEnd } = testClient(respond);
  const di = new ServiceLocator();
  const logger = recordingLogger();
  di.registerSingleton(Logger, logger);
  for (const name of Object.keys(namedClients)) di.registerSingleton(HttpClient, client, name);
  registerApiClients(di);
  return { di, backEnd, logger };
}
