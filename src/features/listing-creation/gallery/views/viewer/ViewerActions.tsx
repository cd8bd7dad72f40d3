import { selectedProps } from '@vimble/foundation/selectedProps'
import { PressGuard } from '@vimble/front/PressGuard'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { MediaMenuAction } from '../types'

interface ViewerActionsProps {
  /** ID of the visible media item. */
  mediaItemId: number | undefined
  actions: readonly MediaMenuAction[]
  id: string
}

/** The actions for the visible media item. Only one runs at a time. */
export function ViewerActions({ mediaItemId, actions, id }: ViewerActionsProps) {
  const { spacing } = useVimble()
  const [isBusy, setBusy] = useState(false)

  async function run(action: MediaMenuAction['onPress']) {
    setBusy(true)
    try {
      await action?.()
    } finally {
      setBusy(false)
    }
  }
  return (
    <View style={[styles.bar, { marginTop: spacing('x4') }]}>
      <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {actions.map(({ id: name, title, icon, disabled, isSelected, onPress }, index) => (
          <Surface.Pressable
            // A new key, so that the focus doesn't stay on an action when the media item changes.
            key={`${mediaItemId} ${name ?? title}`}
            role="button"
            {...selectedProps(isSelected)}
            disabled={isBusy || disabled}
            onPress={() => run(onPress)}
            borderRadius="large"
            backgroundColor="fill/active/tertiary"
            style={[
              styles.action,
              { marginHorizontal: spacing('x1'), gap: spacing('x2') },
              (isBusy || disabled) && styles.disabled
            ]}
            testID={`test-${id}-action-${name ?? index}`}
          >
            {icon && <Icon icon={icon} color={isSelected ? 'icon/brand/gold' : 'icon/active/tertiary'} />}
            <Text
              typography="caption/s"
              color={isSelected ? 'text/brand/gold' : 'text/active/tertiary'}
              numberOfLines={3}
              style={styles.title}
            >
              {title}
            </Text>
          </Surface.Pressable>
        ))}
      </ScrollView>
      <PressGuard resetKey={mediaItemId} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, height: 100 },
  row: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  action: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center', padding: 4 },
  disabled: { opacity: 0.5 },
  title: { textAlign: 'center' }
})
