const { createRequire } = require('node:module');
const { createTransformer } = require('babel-jest').default;

// The one that Vite brings along.
const { transformSync } = createRequire(require.resolve('vite'))('esbuild');

const isOurs = (path) => path.includes('/src/') && !path.includes('/node_modules/');

/**
 * The app's own files in a tenth of the time: that Metro's way works as well, the bundles show. Whatever may hold a
 * worklet needs Babel.
 */
exports.createTransformer = (options) => {
  const babel = createTransformer(options);
  const transform = babel.process;
  return Object.assign(babel, {
    process: (source, path, context) =>
      isOurs(path) && !source.includes('reanimated')
        ? transformSync(source, {
            loader: path.endsWith('x') ? 'tsx' : 'ts',
            format: 'cjs',
            jsx: 'automatic',
            target: 'node20',
            supported: { 'dynamic-import': false },
            sourcefile: path,
            sourcemap: 'inline',
          })
        : transform(source, path, context),
  });
};
