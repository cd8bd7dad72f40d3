import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Button } from '../../../../kit/button/Button'
import { sboLogo } from '../../../../kit/images/logos'
import { Line } from '../../../../kit/Line'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { useStore } from '../../../../stores/StoreProvider'
import type { SummaryScreen } from '../SummaryScreen'
import { useGetSboListingPrice } from './useGetSboListingPrice'

interface PublishSboWidgetProps {
  summaryScreen: SummaryScreen
  canCrossListed: boolean
}

/** Offers to post a draft on Sembrio, too, when it is published. */
export const PublishSboWidget = observer(function PublishSboWidget({
  summaryScreen,
  canCrossListed
}: PublishSboWidgetProps) {
  const { editListing: editor, features } = useStore()
  const { formatMessage } = useLocalize()
  const { publishSboProStyle: styles } = useTheme()
  const isOffered = editor.isListingDraft && canCrossListed
  const { sboCreditPrice } = useGetSboListingPrice(isOffered, editor.listing.id)
  useEffect(() => {
    summaryScreen.sboCreditPrice = sboCreditPrice
    return () => {
      summaryScreen.sboCreditPrice = undefined
    }
  }, [sboCreditPrice, summaryScreen])
  if (!isOffered || !sboCreditPrice) return null

  const { postOnSbo } = summaryScreen
  const creditName = features.data['credit-flattening-sbo'] ? 'Ad' : 'Listing'
  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <Text type={Text.types.SubText1} style={styles.heading}>
          {formatMessage({ id: 'edit_listing.publish_on_sbo.title' })}
        </Text>
        <Image source={sboLogo} contentFit="contain" style={styles.logo} />
      </View>
      <Text type={Text.types.BodyRegular2} style={styles.description}>
        {`${formatMessage({ id: 'edit_listing.publish_on_sbo.description_1' })} `}
        <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'edit_listing.publish_on_sbo.description_2' })}</Text>
        {` ${formatMessage({ id: 'edit_listing.publish_on_sbo.description_3' })}`}
      </Text>
      <Line type={Line.types.Dashed} />
      <Text type={Text.types.BodyRegular2} style={styles.description}>
        {formatMessage({ id: 'edit_listing.publish_on_sbo.credit_summary' })}
      </Text>
      <View style={styles.choice}>
        <Text type={postOnSbo ? Text.types.BodyBold2 : Text.types.BodyRegular2} style={styles.price}>
          {formatMessage({ id: 'edit_listing.publish_on_sbo.posting_credit' }, { credit: sboCreditPrice, creditName })}
        </Text>
        <Button
          id="publish-on-sbo-cta"
          type={Button.types.BorderedBasic}
          title={{ name: formatMessage({ id: postOnSbo ? 'common.removed' : 'common.add' }) }}
          onPress={() => summaryScreen.handleEnablePostOnSbo(!postOnSbo)}
        />
      </View>
    </View>
  )
})
