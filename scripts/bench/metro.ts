import { resolve } from 'node:path';
import config from '../../metro.config.ts';

const { resolveRequest } = config.resolver;

/** On a phone, pages are stacked and icons drawn by two libraries; a browser has lighter ways of our own for both. */
const libraries = {
  '@/navigation/Stack': resolve('src/navigation/Stack.tsx'),
  '@/ui/pictures/lines': resolve('src/ui/pictures/lines.ts'),
};
const instead: Partial<Record<string, string>> = {
  './app/AppEntry': resolve('scripts/bench/EmptyApp'),
  ...(process.env.EMPTY_APP === 'usual' && libraries),
};

/** Builds the app as it stands, with the empty one in place of everything that is drawn. */
export default {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest: ((context, name, platform) =>
      (resolveRequest ?? context.resolveRequest)(
        context,
        instead[name] ?? name,
        platform,
      )) satisfies typeof resolveRequest,
  },
};
