import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { BackButton, type BackButtonProps } from '../header/BackButton'
import { IconDorvelle } from '../icons/IconDorvelle'
import type { ScreenContext } from '../navigation/createScreenStack'
import { MainHeader } from './MainHeader'

export type ScreenOptions = (screen: ScreenContext) => NativeStackNavigationOptions

/** Of screens whose title the caller chooses. */
export const givenTitle = ({ route }: ScreenContext): string => route.params?.headerTitle ?? ''

/** The header of a screen that lies over the tabs. */
export const mainHeaderOptions = (title = ''): NativeStackNavigationOptions => ({
  headerShown: true,
  header: props => <MainHeader {...props} />,
  title
})

/** The same for a screen that rises from below, and is closed again. */
export const risingOptions = (title = '', button?: BackButtonProps): NativeStackNavigationOptions => ({
  ...mainHeaderOptions(title),
  headerLeft: () => <BackButton id="back-button" icon={IconDorvelle.icons.Close} {...button} />,
  animation: 'slide_from_bottom'
})

/** For pages of the portal: they draw their header themselves, since a browser needs more than a title there. */
export const webPageOptions: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false }
