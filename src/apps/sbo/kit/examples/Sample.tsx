import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { en } from '../../base/texts/en'
import { addTexts } from '../../base/texts/translate'
import { FeatureToggleProvider } from '../../stores/flags/useFeatureToggle'
import { Colors } from '../styles/Colors'

addTexts(en)

const flags = { featureFlag: { newListingCreation: true } }

/** Provides the feature flags for an example in the component catalogue. Select the Sembrio theme in the catalogue. */
export const Sample = ({ children }: { children: ReactNode }) => (
  <FeatureToggleProvider value={flags}>
    <View style={styles.page}>{children}</View>
  </FeatureToggleProvider>
)

const styles = StyleSheet.create({ page: { gap: 12, padding: 8, backgroundColor: Colors.white } })
