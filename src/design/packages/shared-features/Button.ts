export * from '../insights/Button'
