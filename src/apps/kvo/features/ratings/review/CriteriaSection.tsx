import { useNavigation } from '@react-navigation/native'
import { InfoCircleTooltipOutline } from '@vimble/icons/InfoCircleTooltipOutline'
import { Icon } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { GENERIC_INFO_CONTENT } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Touchable } from '../../../kit/press/Touchable'
import { RatingStarView } from '../../../kit/RatingStarView'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { Rating } from '../../../stores/ratings/Review'
import { rateHelper } from './rateHelper'

/** The customer's rating by criterion. The first item of `ratings` is the overall one. */
export function CriteriaSection({ ratings }: { ratings?: Rating[] | null }) {
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { navigate } = useNavigation<ScreenNavigation>()
  return ratings?.slice(1).map(({ identifier, name, description, rating }, index) => (
    <View key={identifier ?? index} style={[styles.row, { borderBottomColor: colors.border }]}>
      <View style={styles.title}>
        <Text type={Text.types.BodyBold1} style={styles.name}>
          {name}
        </Text>
        {description ? (
          <Touchable
            id={`${identifier}-cta`}
            accessibilityLabel={formatMessage({ id: 'agent_rating_review.detail.about' }, { name: name ?? '' })}
            hitSlop={10}
            style={styles.info}
            onPress={() => navigate(GENERIC_INFO_CONTENT, { headerTitle: name ?? '', content: description })}
          >
            <Icon icon={InfoCircleTooltipOutline} width={16} height={16} color="icon/neutral/primary" />
          </Touchable>
        ) : null}
      </View>
      <RatingStarView
        rating={rating}
        leftSpacing={12}
        subText={rateHelper(formatMessage, rating)}
        subTextContainerStyle={{ marginTop: 4 }}
        locationdTestId="review-detail"
      />
    </View>
  ))
}

const styles = StyleSheet.create({
  row: { rowGap: 8, paddingBottom: 16, borderBottomWidth: 1 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  name: { flexShrink: 1 },
  info: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' }
})
