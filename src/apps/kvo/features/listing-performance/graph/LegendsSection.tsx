import { useVimble } from '@vimble/packages/kelvaro'
import { BaseGradients } from '@vimble/tokens/BaseGradients'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { useStore } from '../../../stores/StoreProvider'
import { OverviewCards } from '../constants'
import { CircleIcon, LegendAndLabel, LinearGradientBoxIcon } from './LegendMarks'
import { useSeparateProducts } from './useSeparateProducts'

/** Legend for the ad products and price changes in the chart. */
export const LegendsSection = observer(() => {
  const { data, chartData } = useStore().listingPerformanceInsightsService
  const { color } = useVimble()
  const { formatMessage } = useLocalize()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const hasSeparateProducts = useSeparateProducts()
  const isSingapore = COUNTRY === Countries.Sg
  const purple = color('fill/brand/purple')

  const products = [
    {
      labelId: 'graph_legend.zephraPro',
      color: purple,
      isVisible: isSingapore && hasSeparateProducts,
      isZephraPro: true
    },
    { labelId: 'graph_legend.zephraBoostRepost', color: purple, isVisible: !hasSeparateProducts },
    { labelId: 'graph_legend.boost', color: purple, isVisible: hasSeparateProducts },
    { labelId: 'graph_legend.repost', color: color('border/neutral/primary'), isVisible: hasSeparateProducts },
    { labelId: 'graph_legend.promo', color: BaseGradients.double.goldOrange[0]!, isVisible: isSingapore }
  ] as const
  const shown = data.selectedCard === OverviewCards.Impressions ? products.filter(({ isVisible }) => isVisible) : []
  return (
    <View style={hasSeparateProducts ? styles.legendSectionContainerWithZephraPro : styles.legendSectionContainer}>
      {shown.map(({ labelId, color: productColor, ...rest }) => (
        <LegendAndLabel
          key={labelId}
          label={formatMessage({ id: labelId })}
          legend={
            <LinearGradientBoxIcon colors={[productColor, color('surface')]} isZephraPro={'isZephraPro' in rest} />
          }
        />
      ))}
      <LegendAndLabel
        label={formatMessage({ id: 'graph_legend.price' })}
        legend={<CircleIcon color={chartData.scatterChartColor} />}
      />
    </View>
  )
})
