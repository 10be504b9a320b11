import { KubPlatform } from 'kub_platform';
import { asRequestHeaderToken, IIdentityRepository, ITokenManager } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { showNotice } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import { navigateToLogoutScreen } from '../../navigation/signIn.ts';

/** For testers: opens the page that deletes accounts, and signs out if it did. */
export async function deleteTesterAccount(core: SarvoCore, deletionUrl: string): Promise<void> {
  const { di, navigator } = core;
  const tokens = await di.get(ITokenManager).getTokens();
  const userId = (await di.get(ICurrentUserRepository).userId()) ?? '';
  const url = `${deletionUrl}?userId=${encodeURIComponent(userId)}`;
  if (tokens === undefined || !(await KubPlatform.canLaunchUrl(url))) return;
  const headers = { Authorization: asRequestHeaderToken(tokens) };
  await navigator.pushTyped(Screens.WebViewScreen, { arguments: { url, headers } });
  const user = await di.get(IIdentityRepository).fetchUserData();
  if (user.isErr()) return navigateToLogoutScreen(core, 'tokenExpired');
  await showNotice(navigator, { title: 'Logging user out was not successful', button: 'OK' });
}
