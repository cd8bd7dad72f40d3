import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { TextId } from '../../base/texts/Texts'
import { IconDorvelle } from '../icons/IconDorvelle'
import type { ScreenContext } from '../navigation/createScreenStack'
import { BackButton } from './BackButton'

/** The header of a screen that lies over the tabs. */
export function headerOptions({ theme, formatMessage }: ScreenContext, title?: TextId): NativeStackNavigationOptions {
  const { fontFamily, fontSize } = theme.mainHeader.title
  return {
    headerShown: true,
    title: title ? formatMessage({ id: title }) : '',
    headerTitleAlign: 'left',
    headerTintColor: theme.mainHeader.tint.color as string,
    headerStyle: { backgroundColor: theme.mainHeader.container.backgroundColor as string },
    headerTitleStyle: { fontFamily, fontSize },
    headerLeft: () => <BackButton id="back-button" />
  }
}

/** The same for a screen that rises from below and is closed again. */
export const modalHeaderOptions = (screen: ScreenContext, title?: TextId): NativeStackNavigationOptions => ({
  ...headerOptions(screen, title),
  animation: 'slide_from_bottom',
  headerLeft: () => <BackButton id="back-button" icon={IconDorvelle.icons.Close} />
})
