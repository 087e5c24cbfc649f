module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: !isWeb, reanimated: !isWeb }]],
    plugins: [
      // What a phone's second thread needs of each animation would make up a tenth of the web app.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      ...(api.env('test') ? [requireForImport] : []),
    ],
  }
}

/** Jest can't run `import()`. */
function requireForImport({ template }) {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))')
  return {
    visitor: {
      Import: ({ parentPath }) => parentPath.replaceWith(load({ MODULE: parentPath.node.arguments[0] })),
    },
  }
}
