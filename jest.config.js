const { availableParallelism } = require('node:os')
const { gigabytes } = require('./scripts/run.mjs')

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/jest/environment.js',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFilesAfterEnv: ['<rootDir>/jest/setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/phone/journeys/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  // The first run compiles all imports of a test, which takes long on a busy machine.
  testTimeout: 60_000,
  // Workers keep everything that their test files have loaded, so replace them when they are full. Other programs need
  // memory, too. If this happens as the last test ends, Jest may report: "A worker process has failed to exit
  // gracefully".
  workerIdleMemoryLimit: '1GB',
  maxWorkers: Math.max(1, Math.min(availableParallelism() - 1, Math.floor(gigabytes - 2.5))),
  // Many packages ship as ES modules. Transforming all of them only slows down the first run.
  transformIgnorePatterns: []
}
