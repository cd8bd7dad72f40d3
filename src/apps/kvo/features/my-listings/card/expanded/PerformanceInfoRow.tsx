import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { isSG } from '../../../../base/constants/build'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { InfoIcon } from '../../../../kit/icons/InfoIcon'
import { PriorityDown } from '../../../../kit/icons/PriorityDown'
import { PriorityUp } from '../../../../kit/icons/PriorityUp'
import { InfoModal } from '../../../../kit/modal/InfoModal'
import { Touchable } from '../../../../kit/press/Touchable'
import { useTheme } from '../../../../kit/theme'
import { useStore } from '../../../../stores/StoreProvider'

interface PerformanceInfoRowProps {
  icon: Glyph
  title: string
  value?: number | string
  /** Value of the same metric in the previous period. */
  comparedValue?: number | string
  direction?: 'up' | 'down'
  /** Title and text that explain the metric. Only shown in Singapore, if the feature flag "verified-leads" is on. */
  tooltipTitle?: string
  tooltipDescription?: string
}

/** Row with a performance metric, and its value in the previous period. */
export const PerformanceInfoRow = observer((props: PerformanceInfoRowProps) => {
  const { icon, title, value = '', comparedValue, direction, tooltipTitle, tooltipDescription } = props
  const { features } = useStore()
  const { listingCardExpanded: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const [isInfoVisible, setInfoVisible] = useState(false)
  const hasTip = isSG && features.data['verified-leads'] === true && (tooltipTitle || tooltipDescription)
  const before = comparedValue === undefined ? '' : formatMessage({ id: 'performance.tab.inforow.promoted.label' })
  return (
    <View style={styles.figure}>
      <Icon icon={icon} width={14} height={14} />
      <View style={styles.figureTexts}>
        <View style={styles.figureTitle}>
          <Text typography="body/xs">{title}</Text>
          {hasTip ? (
            <Touchable
              id="total-leads-info-icon"
              accessibilityLabel={tooltipTitle ?? title}
              hitSlop={12}
              onPress={() => setInfoVisible(true)}
            >
              <Icon icon={InfoIcon} width={14} height={14} color="icon/active/primary" />
            </Touchable>
          ) : null}
        </View>
        <Text typography="caption/xs" color="text/active/secondary">
          {before}
        </Text>
      </View>
      {direction && <Icon icon={direction === 'up' ? PriorityUp : PriorityDown} width={16} height={16} />}
      <View style={styles.figureValues}>
        <Text typography="label/s">{value}</Text>
        <Text typography="caption/xs" color="text/active/secondary">
          {comparedValue ?? ''}
        </Text>
      </View>
      {hasTip ? (
        <InfoModal
          visible={isInfoVisible}
          cardTitle={tooltipTitle}
          description={tooltipDescription ?? ''}
          hideBottomModal={() => setInfoVisible(false)}
        />
      ) : null}
    </View>
  )
})
