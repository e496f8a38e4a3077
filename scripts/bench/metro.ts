import { resolve } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';

const config = getDefaultConfig(process.cwd());
const { resolveRequest } = config.resolver;

/** Builds the app as it stands, with the empty one in place of everything that is drawn. */
export default {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest: ((context, name, platform) =>
      (resolveRequest ?? context.resolveRequest)(
        context,
        name === './app/AppEntry' ? resolve('scripts/bench/EmptyApp') : name,
        platform,
      )) satisfies typeof resolveRequest,
  },
};
