export * from '../core/Button'
