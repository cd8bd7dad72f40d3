module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/jest/environment.js',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFilesAfterEnv: ['<rootDir>/jest/setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/phone/journeys/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  // For busy machines: a test that hangs is only told later.
  testTimeout: 20_000,
  // Many packages ship as ES modules; transforming all of them costs only the first run.
  transformIgnorePatterns: []
}
