/*
 * Checks which screen `openRepayment` pushes, and with what arguments, for both states of the
 * feature flag, with and without a contract. Each row gets its own locator and core, and the
 * navigator's push is replaced by a spy, so no screen is needed.
 */
import { SarvoCore, ServiceLocator } from 'sarvo_core';
import { GlobalTrackingProperties, IFeatureFlagRepository } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import type { RepaymentContract } from '../contracts/RepaymentContract.ts';
import { openRepayment } from './openRepayment.ts';

const selectedContract: RepaymentContract = {
  contractType: 'cel',
  loanContract: { contractNumber: '7', contractType: 'cash', loanType: 'cash', contractStatus: 'active' },
};
const chosen = { selectedContract, isFromPayNow: true };

// Flag, given contract, expected screen and expected arguments. Only the single screen needs a
// `viewType`, as the older journey has a screen for each case.
test.each([
  [false, undefined, 'RepaymentContractListScreen', undefined],
  [false, selectedContract, 'RepaymentMethodSelectionScreen', chosen],
  [true, undefined, 'RepaymentMainScreen', { viewType: 'contractList' }],
  [true, selectedContract, 'RepaymentMainScreen', { viewType: 'methodSelection', ...chosen }],
])(
  'with the single screen switched on: %s, repaying %o begins at %s',
  async (isNew, contract, screen, args) => {
    const di = new ServiceLocator();
    const flags: Pick<IFeatureFlagRepository, 'isEnabledCached'> = { isEnabledCached: () => isNew };
    // Starts with a leftover value, so the rows without the flag prove that it is cleared.
    const properties: GlobalTrackingProperties = { abTest: 'of an earlier visit' };
    di.registerSingleton(IFeatureFlagRepository, flags as IFeatureFlagRepository);
    di.registerSingleton(GlobalTrackingProperties, properties);
    const core = new SarvoCore(di, []);
    const push = vi.spyOn(core.navigator, 'pushTyped').mockResolvedValue(undefined);
    await openRepayment(core, contract);
    // The lists must match in length too: without expected arguments, the screen has to be pushed
    // alone.
    expect(push.mock.lastCall).toMatchObject([
      { package: 'TiroRepayment', screen },
      ...(args ? [{ arguments: args }] : []),
    ]);
    expect(properties.abTest).toBe(isNew ? 'new_flow' : undefined);
  },
);
