module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: 'jest-fixed-jsdom',
  roots: ['<rootDir>/src'],
  // Packages that come as ES modules only.
  transformIgnorePatterns: [
    '/node_modules/(?!(@noble|@iconify-icons|@hono|hono|expo|expo-.*|@expo.*|@gorhom|@?react-native.*|@react-navigation)/)',
  ],
  // A busy machine is slow, not broken.
  testTimeout: 30_000,
  setupFiles: ['./src/testing/setUp.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
}
