export * from '../shared-features/SearchField'
