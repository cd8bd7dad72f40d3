import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import type { ComponentProps, ComponentType } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useThrottle } from './press/useThrottle'

export interface FloatingAction {
  icon: ComponentType<{ fill?: string }>
  text: string
  /** Hides the action, but doesn't change the indexes of the other actions. */
  disabled?: boolean
}

interface FloatingBarProps<Action extends FloatingAction> {
  content: readonly Action[]
  /** Returns the press handler of an action. */
  onPress: (action: Action, index: number) => () => void
  /** Positions the bar over the screen. */
  style?: StyleProp<ViewStyle>
}

/** Button that ignores quick repeated presses, so that a double press on "Call" dials only once. */
function Press({
  action,
  ...rest
}: Omit<ComponentProps<typeof Surface.Pressable>, 'onPress'> & { action: () => void }) {
  const throttle = useThrottle()
  return <Surface.Pressable {...rest} onPress={() => throttle(action)} />
}

/** Bar with a few actions that floats above scrolling content. */
export function FloatingBar<Action extends FloatingAction>({ content, onPress, style }: FloatingBarProps<Action>) {
  const { spacing, color } = useVimble()
  if (content.every(({ disabled }) => disabled)) return null
  return (
    <View style={[styles.place, style]}>
      <Surface
        role="toolbar"
        backgroundColor="fill/neutral/secondary"
        elevation="hard/down/medium"
        borderRadius="full"
        style={styles.bar}
      >
        {content.map(
          (action, index) =>
            !action.disabled && (
              <Press
                key={action.text}
                {...injectViewId(`floating-bar-CTA-${action.text}`)}
                role="button"
                backgroundColor={({ pressed }) => (pressed ? 'fill/pressed/primary' : 'fill/neutral/secondary')}
                action={onPress(action, index)}
                style={[styles.action, { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2') }]}
              >
                <action.icon fill={color('icon/active/primary')} />
                <Text typography="caption/xs" numberOfLines={1}>
                  {action.text}
                </Text>
              </Press>
            )
        )}
      </Surface>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  bar: { flexDirection: 'row', overflow: 'hidden' },
  action: { alignItems: 'center', gap: 4, minWidth: 88 }
})
