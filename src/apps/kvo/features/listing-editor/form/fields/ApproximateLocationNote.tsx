import { injectViewId } from '@platform/react/injectViewId'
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
const workaround = 'If you want to shown an exact location instead, please edit with Dorvelle using your web browser.'

/** Explains that buyers only see an approximate location of houses and commercial property. */
export const ApproximateLocationNote = observer(function ApproximateLocationNote() {
  const { editListing: editor } = useStore()
  const { editListingTips: styles } = useTheme()
  const [isOpen, setOpen] = useState(false)
  if (!isSG || !editor.pick(({ location }) => location?.maskLocation)) return null
  return (
    <View
      {...injectViewId('edit_listing_postal_code_land_and_commercial_tip')}
      style={[styles.container, styles.below]}
    >
      <Touchable aria-expanded={isOpen} style={styles.row} onPress={() => setOpen(!isOpen)}>
        <IconDorvelle name={IconDorvelle.icons.Warning1} style={styles.icon} />
        <Text type={Text.types.BodyBold2} style={styles.title}>
          {title}
        </Text>
      </Touchable>
      {isOpen && (
        <>
          <Text type={Text.types.BodyRegular2} style={styles.text}>
            {reason}
          </Text>
          <Image source={gmaps} contentFit="contain" style={styles.map} />
          <Text type={Text.types.BodyRegular2} style={styles.text}>
            {workaround}
          </Text>
        </>
      )}
    </View>
  )
})
