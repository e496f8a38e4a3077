import config from '../metro.config.ts';

const { resolveRequest } = config.resolver;

/** What a browser draws in its own way. The facilities of a phone stand elsewhere: it has none of them. */
const twin = /([\\/]src[\\/](?:navigation|ui)[\\/].+)\.web(\.tsx?)$/;

/** Builds the app for a browser, but with the pieces that draw it on a phone. */
export default {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest: ((context, name, platform) => {
      const found = (resolveRequest ?? context.resolveRequest)(context, name, platform);
      return found.type === 'sourceFile' ? { ...found, filePath: found.filePath.replace(twin, '$1$2') } : found;
    }) satisfies typeof resolveRequest,
  },
};
