import { useRoute } from '@react-navigation/native'
import type { WEB } from '../../base/constants/screenNames'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { PortalPage } from './PortalPage'

/** The page that the route names. */
export const WebScreen = () => <PortalPage {...useRoute<ScreenRoute<typeof WEB>>().params} />
