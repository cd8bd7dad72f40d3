export * from '../shared-features/Banner'
