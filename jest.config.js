const { availableParallelism } = require('node:os')
const { gigabytes } = require('./scripts/run.mjs')

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/jest/environment.js',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFilesAfterEnv: ['<rootDir>/jest/setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/phone/journeys/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  // The first run compiles what a test loads, and a busy machine takes long for that.
  testTimeout: 60_000,
  // What a file has loaded stays with its worker, so full ones make way for new ones. Other programs need memory, too.
  // Jest may report one that does so as the last test ends: "A worker process has failed to exit gracefully".
  workerIdleMemoryLimit: '1GB',
  maxWorkers: Math.max(1, Math.min(availableParallelism() - 1, Math.floor(gigabytes - 2.5))),
  // Many packages ship as ES modules; transforming all of them costs only the first run.
  transformIgnorePatterns: []
}
