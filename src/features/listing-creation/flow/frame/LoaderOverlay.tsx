import { Spinner, Surface, Text } from '@vimble/packages/listing-creation'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

/** Covers its parent while something is loading. */
export const LoaderOverlay = ({ text, children }: PropsWithChildren<{ text: string }>) => (
  <View style={styles.overlay}>
    <Surface backgroundColor="fill/active/tertiary" borderRadius="medium" style={styles.box}>
      <Spinner color="light" />
      <Text typography="label/l" color="text/static/primary" aria-live="polite">
        {text}
      </Text>
      {children}
    </Surface>
  </View>
)

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)'
  },
  box: { alignItems: 'center', padding: 24, gap: 8 }
})
