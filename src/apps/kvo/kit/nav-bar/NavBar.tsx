import { injectViewId } from '@platform/react/injectViewId'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import type { ColorToken, ElevationToken } from '@vimble/theme/tokenPaths'
import { StatusBar, type StatusBarStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TitleCaptionContent, type TitleCaptionContentProps } from './TitleCaptionContent'
import { TitleContent, type TitleContentProps } from './TitleContent'
import { TitleImageContent, type TitleImageContentProps } from './TitleImageContent'

export { NavBarHeight } from './NavBarHeight'

type Content =
  | ({ type: 'title-image' } & TitleImageContentProps)
  | ({ type: 'title-caption' } & TitleCaptionContentProps)
  | ({ type?: 'title' } & TitleContentProps)

export type NavBarProps = Content & {
  /** Background of the bar and of the phone's status bar. */
  backgroundColor?: ColorToken
  statusBarStyle?: StatusBarStyle
  borderBottomWidth?: number
  borderColor?: ColorToken
  elevation?: ElevationToken
  /** Leaves room for the phone's status bar. */
  safeArea?: boolean
}

function NavBarContent(content: Content) {
  switch (content.type) {
    case 'title-image':
      return <TitleImageContent {...content} />
    case 'title-caption':
      return <TitleCaptionContent {...content} />
    default:
      return <TitleContent {...content} />
  }
}

export function NavBar({
  backgroundColor = 'fill/neutral/secondary',
  statusBarStyle = 'dark-content',
  borderBottomWidth = 0,
  borderColor = 'border/active/secondary',
  elevation,
  safeArea = false,
  ...content
}: NavBarProps) {
  const { color } = useVimble()
  const { top } = useSafeAreaInsets()
  return (
    <>
      <StatusBar backgroundColor={color(backgroundColor)} barStyle={statusBarStyle} />
      <Surface
        {...injectViewId('navbar-component')}
        backgroundColor={backgroundColor}
        borderColor={borderColor}
        borderBottomWidth={borderBottomWidth}
        elevation={elevation}
        style={{ paddingTop: safeArea ? top : 0 }}
      >
        <NavBarContent {...content} />
      </Surface>
    </>
  )
}
