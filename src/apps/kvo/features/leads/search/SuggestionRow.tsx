import { Divider, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'

interface SuggestionRowProps {
  index: number
  /** Without a handler, the row can't be pressed. */
  onPress?: () => void
  children: ReactNode
}

/** Common layout of listing and enquirer suggestions. */
export function SuggestionRow({ index, onPress, children }: SuggestionRowProps) {
  const { spacing, color } = useVimble()
  return (
    <>
      <Touchable
        id={`search-card-${index}`}
        disabled={!onPress}
        style={[styles.row, { padding: spacing('x4') }]}
        onPress={onPress}
      >
        <View style={[styles.texts, { gap: spacing('x1') }]}>{children}</View>
        {onPress && (
          <IconDorvelle
            name={IconDorvelle.icons.ArrowRight}
            style={{ fontSize: 16, color: color('icon/active/primary') }}
          />
        )}
      </Touchable>
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { width: '90%' }
})
