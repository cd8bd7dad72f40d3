import { useRoute } from '@react-navigation/native'
import { MODAL_WEB_VIEW, type WEB } from '../../base/constants/screenNames'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { PortalPage } from './PortalPage'

/** Shows the page from the route's `params`. */
export function WebScreen() {
  const { name, params } = useRoute<ScreenRoute<typeof WEB | typeof MODAL_WEB_VIEW>>()
  const icon = name === MODAL_WEB_VIEW ? IconDorvelle.icons.Close : undefined
  return <PortalPage key={params?.uri} iconGoBack={icon} {...params} />
}
