export { BottomSheet, BottomSheetProvider, useBottomSheet } from '../insights/BottomSheet'
