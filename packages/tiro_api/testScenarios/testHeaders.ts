/*
 * Works out the test headers of one request from the stored choices. The scenario's name goes
 * along if the path belongs to a group that is switched on, and x-test if the path holds the
 * stored history path. Both are decided apart, so a request may carry both, one or none.
 */
import type { CustomHeaderRepository } from './CustomHeaderRepository.ts';

/** What a request to `path` carries to be answered with test data. */
export async function testHeaders(
  scenarios: CustomHeaderRepository,
  path: string,
): Promise<Record<string, string>> {
  const headers: Record<string, string> = {};
  const scenario = await scenarios.getXTestScenarioHeader();
  if (scenario && (await isInScenario(scenarios, path))) headers['x-test-scenario'] = scenario;
  const historyPath = await scenarios.getTransactionHistoryUrl();
  if (historyPath && path.includes(historyPath)) headers['x-test'] = 'true';
  return headers;
}

async function isInScenario(scenarios: CustomHeaderRepository, path: string): Promise<boolean> {
  // A part matches anywhere in the path, so "/ebills" also takes in "/v2/ebills/7".
  const matches = (parts: readonly string[]) => parts.some((part) => path.includes(part));
  if (matches(await scenarios.getXTestScenarioUrlForLoan())) {
    // With neither flag on, a loan path isn't refused yet: the retention paths may still match it.
    if ((await scenarios.getXTestScenarioOnlyLo()) || (await scenarios.getXTestScenarioOnlyUlo()))
      return true;
  }
  return (
    matches(await scenarios.getXTestScenarioUrlForRetentionTransaction()) &&
    (await scenarios.getXTestScenarioRetentionTransaction()) === true
  );
}
