import { isInternal } from '../../base/constants/build'
import { isAutomationLink, withoutCredentials } from './automation'
import { type Link, UI } from './UI'
import { useUtmCampaign } from './useUtmCampaign'

export function useFollowLink() {
  const { handleLink } = useUtmCampaign()
  return ({ url }: Link, isNotification: boolean) => {
    const isAutomation = isAutomationLink(url)
    if (isAutomation && !isInternal) return
    const address = isAutomation ? withoutCredentials(url) : url
    handleLink(address)
    UI.parserUrl({ url: address }, isNotification)
  }
}
