import { Divider, Text } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface FactProps {
  label: string
  /** A text, or what the agent can press. */
  children: ReactNode
}

export const Fact = ({ label, children }: FactProps) => (
  <>
    <View style={styles.row}>
      <Text typography="body/s" color="text/active/secondary" style={styles.label}>
        {label}
      </Text>
      {typeof children === 'string' ? (
        <Text typography="label/s" style={styles.value}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
    <Divider />
  </>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 24,
    minHeight: 52,
    paddingVertical: 4
  },
  label: { flexShrink: 0 },
  value: { flexShrink: 1, textAlign: 'right' }
})
