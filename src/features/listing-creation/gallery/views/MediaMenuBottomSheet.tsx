import type { BottomSheetHandle } from '@vimble/bottom-sheet/createBottomSheet'
import { Icon, Text } from '@vimble/packages/listing-creation'
import { BottomSheet } from '@vimble/packages/listing-creation/BottomSheet'
import type { RefObject } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import type { MediaMenuAction } from './types'

interface MediaMenuBottomSheetProps {
  bottomSheetRef: RefObject<BottomSheetHandle | null>
  title: string
  actions: readonly MediaMenuAction[]
}

const ROW = 60
const HEADER = 56
const FOOT = 48

/** The actions for a media item in the grid. */
export function MediaMenuBottomSheet({ bottomSheetRef, title, actions }: MediaMenuBottomSheetProps) {
  const close = () => bottomSheetRef.current?.close()
  return (
    <BottomSheet ref={bottomSheetRef} snapHeight={actions.length === 0 ? 200 : ROW * actions.length + HEADER + FOOT}>
      <BottomSheet.Header title={title} onPressIcon={close} />
      <BottomSheet.Body style={styles.body}>
        <ScrollView bounces={false}>
          {actions.map(({ id, title: name, icon, disabled, onPress, renderRightContent }) => (
            <Pressable
              key={id ?? name}
              role="button"
              disabled={disabled}
              onPress={() => {
                close()
                onPress?.()
              }}
              style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.disabled]}
            >
              {icon && <Icon icon={icon} width={20} height={20} />}
              <Text numberOfLines={1} style={styles.title}>
                {name}
              </Text>
              {renderRightContent?.()}
            </Pressable>
          ))}
        </ScrollView>
      </BottomSheet.Body>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: ROW, paddingHorizontal: 16 },
  pressed: { backgroundColor: 'silver' },
  disabled: { opacity: 0.4 },
  title: { flex: 1, fontSize: 14 }
})
