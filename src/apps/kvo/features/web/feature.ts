import { INSIGHTS, MODAL_WEB_VIEW, WEB } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'

interface WebParams {
  uri: string
  headerTitle?: string
  isRemoveHeader?: boolean
  useToolbar?: boolean
  useSafe?: boolean
  safeAreaBackgroundColor?: string
  statusBarColor?: string
  pullToRefreshDisabled?: boolean
}

declare module '../../base/navigation/Routes' {
  interface Routes {
    [WEB]: WebParams
    [MODAL_WEB_VIEW]: WebParams
    [INSIGHTS]: undefined
  }
}

export const web: Feature = {
  links: { screens: { [WEB]: {}, [MODAL_WEB_VIEW]: {}, [INSIGHTS]: {} } }
}
