const { createRequire } = require('node:module');
const { createTransformer } = require('babel-jest').default;

// The esbuild that Vite has installed.
const { transformSync } = createRequire(require.resolve('vite'))('esbuild');

/** React Native itself is written in Flow, and worklets need a plugin of their own. */
const needsBabel = (source, path) =>
  /node_modules\/(@react-native|react-native)\//.test(path) || /worklet|reanimated|@flow/.test(source);

/** esbuild compiles everything else in a tenth of the time. Whether Metro can compile it, `npm test` checks by bundling. */
exports.createTransformer = (options) => {
  const babel = createTransformer(options);
  const transform = babel.process;
  return Object.assign(babel, {
    process: (source, path, context) =>
      needsBabel(source, path)
        ? transform(source, path, context)
        : transformSync(source, {
            loader: /\.tsx?$/.test(path) ? path.split('.').at(-1) : 'jsx',
            format: 'cjs',
            jsx: 'automatic',
            target: 'node20',
            supported: { 'dynamic-import': false },
            define: { 'process.env.EXPO_OS': JSON.stringify(options.caller.platform) },
            sourcefile: path,
            sourcemap: 'inline',
          }),
  });
};
