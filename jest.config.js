module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: 'jest-fixed-jsdom',
  roots: ['<rootDir>/src'],
  // Packages that come as ES modules only.
  transformIgnorePatterns: [
    '/node_modules/(?!(@noble|@iconify-icons|@hono|hono|expo|expo-.*|@expo/.*|react-native|@react-native.*|react-native-.*)/)',
  ],
  setupFiles: ['./src/testing/setUp.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
}
