export * from '../insights/BottomSheet'
