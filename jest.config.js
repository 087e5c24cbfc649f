/** Those that come as ES modules only, or in the language of React Native. */
const PACKAGES =
  '@noble|@iconify-icons|@hono|hono|expo|expo-.*|@expo.*|@gorhom|@?react-native.*|@react-navigation|lottie-react-native|mobx.*'

const shared = {
  roots: ['<rootDir>/src'],
  transformIgnorePatterns: [`/node_modules/(?!(${PACKAGES})/)`],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
}

module.exports = {
  // A busy machine is slow, not broken: the first test of a file may compile the whole app.
  testTimeout: 300_000,
  projects: [
    {
      ...shared,
      preset: 'jest-expo/web',
      testEnvironment: 'jest-fixed-jsdom',
      setupFiles: ['./src/testing/setUp.ts'],
    },
    // What only phones run.
    {
      ...shared,
      preset: 'jest-expo/android',
      testMatch: ['**/*.test.android.tsx'],
      moduleNameMapper: {
        ...shared.moduleNameMapper,
        '^(react-dom|react-native-web|lottie-web)(/|$)': 'only for browsers',
      },
      resolver: 'react-native-worklets/jest/resolver.js',
      setupFiles: ['./src/testing/settings.ts', './src/testing/setUpPhone.ts'],
    },
  ],
}
