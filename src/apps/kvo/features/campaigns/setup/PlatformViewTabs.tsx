import { Image } from '@vimble/packages/kelvaro/Image'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { promotedListingPreviewDesktop, promotedListingPreviewMobile } from '../../../kit/images/listingPreviews'
import { VimbleTabs } from '../../../kit/pages/VimbleTabs'
import { Platform } from '../../../kit/theme/Platform'

const views = [
  { name: 'desktop', preview: promotedListingPreviewDesktop },
  { name: 'mobile', preview: promotedListingPreviewMobile }
] as const

/** Previews of a promoted listing, as buyers see it on computers and on phones. */
export function PlatformViewTabs() {
  const { formatMessage } = useLocalize()
  const [selected, setSelected] = useState(1)
  const { name, preview } = views[selected]!
  return (
    <View style={{ gap: 16, alignItems: 'center' }}>
      <VimbleTabs
        id="promoted-listing-preview"
        items={views.map(view => ({ text: formatMessage({ id: view.name }) }))}
        selectedIndex={selected}
        onTabChange={setSelected}
        style={{ alignSelf: 'center' }}
      />
      <Image
        source={preview}
        contentFit="contain"
        alt={formatMessage({ id: name })}
        style={{ width: '100%', height: Platform.SizeScale(240) }}
      />
    </View>
  )
}
