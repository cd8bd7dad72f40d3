export * from '../shared-features/TextField'
