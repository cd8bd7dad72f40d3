import { openExternally } from '@platform/links/outsideLinks'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useAtomValue } from 'jotai'
import { useHostNavigation } from '../../../flow/leaving/HostNavigation'
import { openHostRoute } from '../../../flow/openHostRoute'
import { unifiedAdProductAppEnabledAtom } from '../../../flow/routeAtoms'
import { useTexts } from '../../../texts/useTexts'
import { aboutLinkOf } from '../aboutLinks'
import { getAppMarketplaceOrder } from '../marketplaces'

export function HelpLink() {
  const t = useTexts()
  const host = useHostNavigation()
  const uri = aboutLinkOf(getAppMarketplaceOrder()[0]!, useAtomValue(unifiedAdProductAppEnabledAtom))
  const open = () => {
    if (!openHostRoute(host, 'Web', { uri, useToolbar: true, useSafe: true })) void openExternally(uri)
  }
  return (
    <Button type="link" role="link" onPress={open}>
      <Button.Text>{t('platform_posting_help')}</Button.Text>
    </Button>
  )
}
