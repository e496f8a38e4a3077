import { resolve } from 'node:path';
import config from '../../metro.config.ts';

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
