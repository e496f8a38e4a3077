import { config } from '@/platform/config';

/** The app as one tenant of the identity provider knows it. A build that names no tenant signs in at its own back end. */
function client({ issuer: named, clientId }: (typeof config.OIDC)['prod']) {
  const issuer = named || `${config.ENDPOINT}/identity/oauth`;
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

type Endpoint = 'token_endpoint' | 'revocation_endpoint';

/** Where the provider gives and ends tokens: its discovery document tells it, once for each start. */
let endpoints: Partial<Record<Endpoint, string>> | undefined;

export async function askProvider(endpoint: Endpoint, fields: Record<string, string>) {
  const { discoveryUri, clientId } = identityProviderConfig();
  if (!endpoints?.token_endpoint) {
    endpoints = await (await fetch(`${discoveryUri}/.well-known/openid-configuration`)).json();
  }
  const address = endpoints?.[endpoint];
  if (!address) return undefined;
  return fetch(address, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({ client_id: clientId, ...fields }).toString(),
  });
}
