/*
 * Checks CredolabRepository against a stubbed SDK, back-end and session, without a device or
 * network. Each test builds its own repository with setUp, changes one stub or flag, and looks at
 * both the Result and whether the SDK or the upload was reached at all.
 */
import { HttpError } from 'sarvo_http';
import { testRequest } from 'sarvo_http/testing';
import { recordingLogger, type TestFlags, testFlags } from 'sarvo_shared_core/testing';
import type { KubCredolabApi } from 'selfcareapi/datascore';
import { expect, test, vi } from 'vitest';
import { CredolabFailure } from '../domain/failures.ts';
import { CredolabRepository } from './CredolabRepository.ts';

/**
 * The session object is handed out so that a test can change the customer while a collection is
 * under way; userId reads it anew at each call.
 */
function setUp(flags: TestFlags = { f36229_run_credolab: '' }) {
  const uploadRequest = vi.fn<KubCredolabApi['uploadRequest']>(async () => ({ referenceNumber: 'R1' }));
  const session = { userId: 'Lan' };
  const sdk = { execute: vi.fn(async () => 'found'), iovation: vi.fn(async () => 'print') };
  const repository = new CredolabRepository({
    sdk,
    device: { askForPermissions: async () => {} },
    api: { uploadRequest },
    getFlow: () => ({
      getFlowIdentification: async () => 'F1',
      getFlowStage: async (flow) => `stage of ${flow}`,
    }),
    currentUser: { isInsider: async () => false, userId: async () => session.userId },
    flags: testFlags(flags).repository,
    logger: recordingLogger(),
  });
  return { repository, session, sdk, uploadRequest };
}

test('each finding goes out on its own, and is known by a reference number', async () => {
  const { repository, uploadRequest } = setUp();
  // Only the second call names its application, so the first falls back to F1, the one that
  // getFlowIdentification gives.
  const answers = await Promise.all([repository.executeCredolab(), repository.executeIovation('F2')]);
  expect(answers.map((it) => it._unsafeUnwrap())).toEqual(['R1', 'R1']);
  const sent = uploadRequest.mock.calls.map(
    async ([{ method, flowId, flowStage, applicationId, sdkFile }]) => {
      const text = await new Response(sdkFile.content).text();
      return [method, flowId, flowStage, applicationId.length, sdkFile.name, text];
    },
  );
  // Sorted, because the two uploads run side by side and either may go out first. The stage is
  // empty for "dataset", as only "iOvation" asks for it.
  expect((await Promise.all(sent)).sort()).toEqual([
    ['dataset', 'F1', '', 12, 'credoData.json', '{"data":"found"}'],
    ['iOvation', 'F2', 'stage of F2', 12, 'credoData.json', '{"data":"print"}'],
  ]);
});

test('what was found for one customer does not go out as that of the next', async () => {
  const { repository, session, sdk, uploadRequest } = setUp();
  // The customer changes while the SDK is still working, so the id read before collecting is Lan
  // and the one read after it is Nam.
  sdk.execute.mockImplementationOnce(async () => {
    session.userId = 'Nam';
    return 'found';
  });
  expect((await repository.executeCredolab())._unsafeUnwrapErr()).toEqual(CredolabFailure.unexpected());
  expect(uploadRequest).not.toHaveBeenCalled();
});

test('an upload that failed is a failure', async () => {
  const { repository, uploadRequest } = setUp();
  const response = { request: testRequest(), status: 500, headers: {}, body: '' };
  // Status 500 is the one that has a failure of its own; other statuses would come back as
  // unexpected.
  uploadRequest.mockRejectedValue(new HttpError('response', testRequest(), { response }));
  expect((await repository.executeCredolab())._unsafeUnwrapErr()).toEqual(
    CredolabFailure.internalServerError(),
  );
});

// The flag is looked at before the SDK is touched, so not even a permission question appears.
test('while it is switched off, nothing is collected', async () => {
  const { repository, sdk } = setUp({});
  expect((await repository.executeCredolab())._unsafeUnwrapErr()).toEqual(CredolabFailure.notFound());
  expect(sdk.execute).not.toHaveBeenCalled();
});
