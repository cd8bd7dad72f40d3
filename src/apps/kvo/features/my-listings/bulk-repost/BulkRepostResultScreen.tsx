import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { BULK_ACTION_REPOST_RESULT } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { creditsText } from '../../../base/formats/creditsText'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { RepostPartialSuccess } from './RepostPartialSuccess'
import { RepostSuccess } from './RepostSuccess'

export function BulkRepostResultScreen() {
  const { bulkActionResultStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { top } = useSafeAreaInsets()
  const { goBack } = useNavigation<ScreenNavigation>()
  const { params } = useRoute<ScreenRoute<typeof BULK_ACTION_REPOST_RESULT>>()
  const { successListings, failedListings, failedCount, creditsConsumed } = params
  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <Text id="bulk-repost-credits" type={Text.types.BodyRegular2} style={styles.credits}>
        {formatMessage({ id: 'bulk_action.credits_used' }, { credits: creditsText(creditsConsumed, formatMessage) })}
      </Text>
      {failedCount > 0 ? (
        <RepostPartialSuccess
          failedCount={failedCount}
          successListings={successListings}
          failedListings={failedListings}
          onBackToListingButtonPress={goBack}
        />
      ) : (
        <RepostSuccess listings={successListings} onBackToListingButtonPress={goBack} />
      )}
    </View>
  )
}
