import { resolve } from 'node:path';
import config from '../../metro.config.ts';
import phonePieces from '../phonePieces.ts';

/** On a phone, pages are stacked and icons drawn by two libraries; a browser has lighter ways of our own for both. */
const base = process.env.EMPTY_APP === 'usual' ? phonePieces : config;
const { resolveRequest } = base.resolver;

/** Builds the app as it stands, with the empty one in place of everything that is drawn. */
export default {
  ...base,
  resolver: {
    ...base.resolver,
    resolveRequest: ((context, name, platform) =>
      (resolveRequest ?? context.resolveRequest)(
        context,
        name === './app/AppEntry' ? resolve('scripts/bench/EmptyApp') : name,
        platform,
      )) satisfies typeof resolveRequest,
  },
};
