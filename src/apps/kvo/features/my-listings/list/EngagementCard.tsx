import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { LISTING_OVERVIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'

export const ICON_SIZE = 16
export const IMAGE_SIZE = 60

/** Card that opens the performance overview of all listings with the current status. */
export const EngagementCard = observer(() => {
  const { listings } = useStore()
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { displayedListingsCode: status } = listings
  // Drafts have no performance data, because nobody has seen them yet.
  const initialStatusCode = status === ListingStatusCodes.Draft ? undefined : status
  const open = () => navigation.navigate(LISTING_OVERVIEW, { initialStatusCode })
  return (
    <Touchable id="engagement-card" style={styles.engagement} onPress={open}>
      <IconDorvelle name={IconDorvelle.icons.Insights} style={[styles.engagementPicture, { fontSize: IMAGE_SIZE }]} />
      <View style={styles.engagementTexts}>
        <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'listings.engagement_title' })}</Text>
        <Text type={Text.types.Caption}>{formatMessage({ id: 'listings.engagement_description' })}</Text>
      </View>
      <IconDorvelle name={IconDorvelle.icons.ChevronRight} style={{ fontSize: ICON_SIZE }} />
    </Touchable>
  )
})
