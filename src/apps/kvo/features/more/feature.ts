import type { MORE } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [MORE]: undefined
  }
}

export const more: Feature = {}
