import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { VL_AUTOMATION_IDS } from '../config'

export interface StatusBadgeProps {
  label: string
  /** Determines the colours. */
  type: 'success' | 'warning' | 'error' | 'inactive'
  icon?: { element: Glyph }
  text: string
}

export function StatusBadge({ label, type, icon, text }: StatusBadgeProps) {
  const { spacing } = useVimble()
  return (
    <View style={{ gap: spacing('x2') }}>
      <Text typography="label/s">{label}</Text>
      <Surface
        {...injectViewId(VL_AUTOMATION_IDS.BADGE)}
        backgroundColor={`fill/${type}/secondary`}
        borderRadius="small"
        style={[styles.badge, { gap: spacing('x1'), paddingHorizontal: spacing('x2'), paddingVertical: spacing('x1') }]}
      >
        {icon && <Icon icon={icon.element} width={16} height={16} color={`icon/${type}/primary`} />}
        <Text testID={VL_AUTOMATION_IDS.BADGE_TEXT} typography="caption/s" color={`text/${type}/primary`}>
          {text}
        </Text>
      </Surface>
    </View>
  )
}

const styles = StyleSheet.create({ badge: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' } })
