import { config } from '@/platform/config';
import { within } from '@/shared/within';
import { type ApiResult, apiErrorRecord } from './http';
import type { Grant } from './identity';

/** The app as one tenant of the identity provider knows it. A build that names no tenant signs in at its gateway. */
function client({ issuer: named, clientId }: (typeof config.OIDC)['prod']) {
  const issuer = named || `${config.ENDPOINT}/gateway/oauth`;
  const redirectUri = 'zolmapp:/';
  return {
    oidc: {
      issuer,
      clientId,
      redirectUri,
      endSessionRedirectUri: redirectUri,
      discoveryUri: issuer,
      scopes: ['openid', 'profile', 'offline_access'],
      requireHardwareBackedKeyStore: false,
    },
  };
}

const oidcConfigProd = () => client(config.OIDC.prod);
const oidcConfigUat = () => client(config.OIDC.uat);
const oidcConfigDev = () => client(config.OIDC.dev);
const tenants = new Map([
  ['prod', oidcConfigProd],
  ['pro', oidcConfigProd],
  ['sit', oidcConfigDev],
  ['dev', oidcConfigDev],
]);

/** The tenant of this build. An environment that nobody knows never reaches the one of production. */
export const identityProviderConfig = () => (tenants.get(config.ENV) ?? oidcConfigUat)().oidc;

/** Where tokens are asked for: the provider's discovery document tells it, once for each start. */
let tokenEndpoint: string | undefined;

async function askForTokens(username: string, password: string): Promise<ApiResult<Grant> | undefined> {
  const { discoveryUri, clientId, scopes } = identityProviderConfig();
  tokenEndpoint ??= (await (await fetch(`${discoveryUri}/.well-known/openid-configuration`)).json()).token_endpoint;
  if (!tokenEndpoint) return undefined;
  const grant = { grant_type: 'password', client_id: clientId, scope: scopes.join(' '), username, password };
  const response = await fetch(tokenEndpoint, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams(grant).toString(),
  });
  return response.json();
}

/** Asks the identity provider for tokens. Like every request it never throws, and nothing of a running session changes. */
export const signInAtProvider = async (username: string, password: string): Promise<ApiResult<Grant>> =>
  (await within(15_000, askForTokens(username, password))) ?? apiErrorRecord();
