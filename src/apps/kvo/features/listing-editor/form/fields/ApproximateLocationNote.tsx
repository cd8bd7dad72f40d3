import { injectViewId } from '@platform/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { isSG } from '../../../../base/constants/build'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { gmaps } from '../../../../kit/images/media'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { useStore } from '../../../../stores/StoreProvider'

// Not translated, because these texts are only shown in Singapore, where the app is in English.
const title = 'An approximate location will be shown on map to property seekers'
const reason = 'Postal code is required now. It will be shown as an approximate location to property seekers, as below:'
const wayOut = 'If you want to shown an exact location instead, please edit with Dorvelle using your web browser.'

/** Explains that buyers only see an approximate location of houses and commercial property. */
export const ApproximateLocationNote = observer(function ApproximateLocationNote() {
  const { editListing: editor } = useStore()
  const { editListingTips: look } = useTheme()
  const [isOpen, setOpen] = useState(false)
  if (!isSG || !editor.pick(({ location }) => location?.maskLocation)) return null
  return (
    <View {...injectViewId('edit_listing_postal_code_land_and_commercial_tip')} style={[look.container, look.below]}>
      <Touchable aria-expanded={isOpen} style={look.row} onPress={() => setOpen(!isOpen)}>
        <IconDorvelle name={IconDorvelle.icons.Warning1} style={look.icon} />
        <Text type={Text.types.BodyBold2} style={look.title}>
          {title}
        </Text>
      </Touchable>
      {isOpen && (
        <>
          <Text type={Text.types.BodyRegular2} style={look.text}>
            {reason}
          </Text>
          <Image source={gmaps} contentFit="contain" style={look.map} />
          <Text type={Text.types.BodyRegular2} style={look.text}>
            {wayOut}
          </Text>
        </>
      )}
    </View>
  )
})
