import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { BackButton, type BackButtonProps } from '../header/BackButton'
import { IconDorvelle } from '../icons/IconDorvelle'
import type { ScreenContext } from '../navigation/createScreenStack'
import { MainHeader } from './MainHeader'

export type ScreenOptions = (screen: ScreenContext) => NativeStackNavigationOptions

/** Title that was passed to the screen. */
export const titleFromParams = ({ route }: ScreenContext): string => route.params?.headerTitle ?? ''

/** Returns the header options for a screen that covers the main tabs. */
export const mainHeaderOptions = (title = ''): NativeStackNavigationOptions => ({
  headerShown: true,
  header: props => <MainHeader {...props} />,
  title
})

/** Like `mainHeaderOptions`, for a screen that slides up and has a close button. */
export const slideUpHeaderOptions = (title = '', button?: BackButtonProps): NativeStackNavigationOptions => ({
  ...mainHeaderOptions(title),
  headerLeft: () => <BackButton id="back-button" icon={IconDorvelle.icons.Close} {...button} />,
  animation: 'slide_from_bottom'
})

/** Screen options for web pages of the portal. The web screen renders its own header. */
export const webPageOptions: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false }
