import { injectViewId } from '@platform/react/injectViewId'
import { memo } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import type { GlyphName } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { BackButton, type BackButtonProps } from './BackButton'

interface ToolbarProps {
  id?: string
  onPressLeft?: BackButtonProps['onPress']
  headerTitle?: string
  iconGoBack?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

function ToolbarBase({ id, onPressLeft, headerTitle, iconGoBack, iconStyle, style }: ToolbarProps) {
  const { toolbarStyle } = useTheme()
  return (
    <View {...injectViewId(id)} style={[toolbarStyle.container, style]}>
      <BackButton id={id && `${id}-back-button`} onPress={onPressLeft} icon={iconGoBack} iconStyle={iconStyle} />
      {headerTitle ? (
        <Text type={Text.types.SubText1} numberOfLines={1} ellipsizeMode="clip" style={toolbarStyle.title}>
          {headerTitle}
        </Text>
      ) : null}
    </View>
  )
}

/** Header row for screens without a navigator's header. */
export const Toolbar = memo(ToolbarBase)
