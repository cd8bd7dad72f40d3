import type { ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import type { Glyph } from '../icon/Glyph'
import type { ControlProps } from '../surface/SurfaceProps'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { TabsBase } from './createTabsBase'
import { backgroundColor, iconColor, truncate } from './tabRules'

export interface TabProps extends Omit<ControlProps<'backgroundColor' | 'onLayout' | 'role'>, 'children'> {
  id: string
  label?: string
  icon?: Glyph
}

const tab = themedStyle(
  ({ spacing }: Vimble, isLabelFocused: boolean): ViewStyle => ({
    position: 'relative',
    // Lets the underline slide in from the previously selected tab.
    overflow: 'visible',
    flexDirection: isLabelFocused ? 'row' : 'column',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 48,
    minHeight: 48,
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing(isLabelFocused ? 'x3' : 'x2'),
    gap: spacing(isLabelFocused ? 'x2' : 'x1')
  })
)
const underline = themedStyle(
  ({ color }: Vimble): ViewStyle => ({
    position: 'absolute',
    left: 0,
    bottom: 1,
    height: 3,
    borderRadius: 2,
    backgroundColor: color('icon/active/primary')
  })
)

export const createTab = ({ useVimble, Surface, Icon, BlendedText, useTabs, useTab }: TabsBase) =>
  function Tab({ id, label, icon, disabled, style, ...rest }: TabProps) {
    const vimble = useVimble()
    const { isSelected, progress, indicatorStyle, pressable } = useTab(id)
    const isLabelFocused = useTabs().variant === 'label-focused'
    return (
      <Surface.Pressable
        aria-label={label}
        {...rest}
        {...pressable}
        disabled={disabled}
        backgroundColor={backgroundColor}
        style={[tab(vimble, isLabelFocused), style]}
      >
        {icon && <Icon icon={icon} color={iconColor(disabled === true, isSelected)} />}
        {label ? (
          <BlendedText
            typography={isLabelFocused ? 'label/s' : 'caption/xs'}
            progress={progress}
            colors={
              disabled
                ? ['text/inactive/tertiary', 'text/inactive/tertiary']
                : ['text/active/secondary', 'text/active/primary']
            }
            numberOfLines={1}
          >
            {truncate(label)}
          </BlendedText>
        ) : null}
        <Animated.View style={[underline(vimble), indicatorStyle]} />
      </Surface.Pressable>
    )
  }
