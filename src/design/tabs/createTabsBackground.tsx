import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { ChoiceGroup } from '../selection/controlKeys'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { TabProps } from './createTab'
import type { Selection, TabsBase } from './createTabsBase'
import { truncate } from './tabRules'

export type TabsBackgroundProps = ViewProps & Selection

export interface TabItemProps extends Omit<TabProps, 'icon'> {
  /** Gives all items with this prop the same width. */
  fixWidth?: boolean
  style?: StyleProp<ViewStyle>
}

const background = themedStyle(
  ({ color, spacing, borderRadius, tabContainerBorderRadius }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    padding: spacing('x1'),
    gap: spacing('x1'),
    backgroundColor: color('fill/neutral/primary'),
    borderRadius: borderRadius(tabContainerBorderRadius())
  })
)
const item = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    position: 'relative',
    // Lets the marker slide in from the previously selected item.
    overflow: 'visible',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 48,
    flexShrink: 1,
    minHeight: 40,
    paddingHorizontal: spacing('x3')
  })
)

/** Creates tabs on a filled background, with a marker behind the selected label. */
export function createTabsBackground({ useVimble, Surface, BlendedText, TabsContext, useTabStrip, useTab }: TabsBase) {
  const Marker = Animated.createAnimatedComponent(Surface)

  function TabsBackground({ children, selectedTabId, onChange, variant, style, ...rest }: TabsBackgroundProps) {
    const { state } = useTabStrip({ selectedTabId, onChange, variant })
    return (
      <TabsContext value={state}>
        <View role="tablist" {...rest} style={[background(useVimble()), style]}>
          <ChoiceGroup>{children}</ChoiceGroup>
        </View>
      </TabsContext>
    )
  }

  function TabItem({ id, label, disabled, fixWidth = false, style, ...rest }: TabItemProps) {
    const vimble = useVimble()
    const { progress, indicatorStyle, pressable } = useTab(id)
    return (
      <Surface.Pressable
        aria-label={label}
        {...rest}
        {...pressable}
        disabled={disabled}
        style={[item(vimble), fixWidth && styles.fixed, style]}
      >
        <Marker
          backgroundColor="fill/active/tertiary"
          borderRadius={vimble.tabControlBorderRadius()}
          style={[styles.marker, indicatorStyle]}
        />
        {label ? (
          <BlendedText
            typography="label/xs"
            progress={progress}
            colors={
              disabled
                ? ['text/inactive/tertiary', 'text/inactive/tertiary']
                : ['text/inactive/primary', 'text/active/tertiary']
            }
            numberOfLines={1}
            style={styles.label}
          >
            {truncate(label)}
          </BlendedText>
        ) : null}
      </Surface.Pressable>
    )
  }

  return { TabsBackground, TabItem }
}

const styles = StyleSheet.create({
  fixed: { flex: 1 },
  marker: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  label: { position: 'relative', zIndex: 1, textAlign: 'center' }
})
