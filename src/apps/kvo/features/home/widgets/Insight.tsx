import { useEffect } from 'react'
import { Animated, type DimensionValue, Easing, type StyleProp, View, type ViewStyle } from 'react-native'
import { DASHBOARD_CLICK_UNTAPPED_OPPORTUNITIES } from '../../../base/analytics/eventNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useValue } from '../../../base/hooks/useValue'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Line } from '../../../kit/Line'
import { openCTA } from '../../../kit/links/openCTA'
import { Text } from '../../../kit/text/Text'
import { Platform, useTheme } from '../../../kit/theme'
import { useWidgetAnalytics } from './useWidgetAnalytics'
import { MoreRow, WidgetCard, WidgetTitle } from './Widget'
import { ctaId, type WidgetRecord } from './WidgetRecord'

interface Level {
  status?: string | null
  statusText?: string | null
  /** In percent. */
  score?: number | null
}

interface InsightData {
  areaText: string
  propertyTypeText: string
  noOfBedroom: number | string
  propertyTypeGroup: string
  demand: Level
  supply: Level
}

const thumbSize = 20

type Row = NonNullable<WidgetRecord<InsightData>['data']>

/** Demand for a type of home in an area, compared with the supply. */
export function Insight({ id, title = '', cta, data }: WidgetRecord<InsightData>) {
  const { formatMessage } = useLocalize()
  const send = useWidgetAnalytics()
  const viewMore = () => {
    send(DASHBOARD_CLICK_UNTAPPED_OPPORTUNITIES, { Widget: 'Insights' })
    openCTA(cta, title)
  }
  return (
    <WidgetCard id={id}>
      <WidgetTitle icon={IconDorvelle.icons.Insights} title={title} />
      <Text type={Text.types.H1} numberOfLines={1} ellipsizeMode="clip">
        {data?.areaText}
      </Text>
      <Table {...data} />
      <Line type={Line.types.Dashed} />
      <MoreRow id={ctaId(id)} title={formatMessage({ id: 'insight.view.more' })} cta={cta} onPress={viewMore} />
    </WidgetCard>
  )
}

export function Table(row: Row) {
  const { insightStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <>
      <View style={[styles.row, { columnGap: 8, marginTop: 12 }]}>
        {(['type', 'demand', 'supply'] as const).map(column => (
          <Text key={column} type={Text.types.Caption} style={[styles.cell, styles.headerText]}>
            {formatMessage({ id: `insight.table.${column}` })}
          </Text>
        ))}
        <View style={{ width: thumbSize }} />
      </View>
      <ItemTableBody {...row} />
    </>
  )
}

const isHigh = ({ status }: Level) => status === 'very-high' || status === 'high'

export function ItemTableBody({ propertyTypeText, noOfBedroom, propertyTypeGroup, demand, supply }: Row) {
  const { insightStyle: themeStyles, colors } = useTheme()
  const kind = propertyTypeText || `${noOfBedroom ?? ''} ${propertyTypeGroup ?? ''}`
  const isHighDemandLowSupply = demand?.status === 'high' && supply?.status === 'low'
  return (
    <View style={[themeStyles.row, { columnGap: 8, marginVertical: 12 }]}>
      <Text type={Text.types.BodyBold2} numberOfLines={2} ellipsizeMode="clip" style={themeStyles.cell}>
        {kind}
      </Text>
      {Object.entries({ demand, supply }).map(
        ([name, level]) =>
          level && (
            <View key={name} style={themeStyles.cell}>
              <View style={themeStyles.row}>
                {!isHigh(level) && <IconDorvelle name={IconDorvelle.icons.ChevronRight} style={{ fontSize: 16 }} />}
                <Text type={Text.types.BodyRegular2} numberOfLines={1} ellipsizeMode="clip">
                  {level.statusText}
                </Text>
              </View>
              {isHigh(level) && (
                <ProgressBar
                  progress={level.score ?? 0}
                  height={Platform.SizeScale(6)}
                  width="98%"
                  color={colors.bgProgress}
                  backgroundColor={colors.bgProgressContent}
                  borderRadius={Platform.SizeScale(10)}
                />
              )}
            </View>
          )
      )}
      {/* Hidden from screen readers: the icon only repeats the levels, and can't be pressed. */}
      <View aria-hidden style={{ width: thumbSize, opacity: isHighDemandLowSupply ? 0 : 1 }}>
        <IconDorvelle name={IconDorvelle.icons.Like} style={{ fontSize: thumbSize, color: colors.success }} />
      </View>
    </View>
  )
}

interface ProgressBarProps {
  /** In percent. */
  progress: number
  height: number
  width: DimensionValue
  color: string
  backgroundColor: string
  borderRadius: number
  style?: StyleProp<ViewStyle>
}

export function ProgressBar({
  progress,
  height,
  width,
  color,
  backgroundColor,
  borderRadius,
  style
}: ProgressBarProps) {
  const fill = useValue(new Animated.Value(0))
  useEffect(() => {
    Animated.timing(fill, {
      toValue: progress,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false
    }).start()
  }, [fill, progress])
  const filled = fill.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] })
  return (
    <View style={[{ width, backgroundColor, borderRadius }, style]}>
      <Animated.View style={{ height, borderRadius, backgroundColor: color, width: filled }} />
    </View>
  )
}

export const InsightEmpty = ({ id, data }: WidgetRecord<{ title: string }>) => (
  <WidgetCard id={id}>
    <WidgetTitle icon={IconDorvelle.icons.Insights} title={data?.title} />
  </WidgetCard>
)
