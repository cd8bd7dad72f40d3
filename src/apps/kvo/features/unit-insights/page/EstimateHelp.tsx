import { injectViewId } from '@platform/react/injectViewId'
import { Chart5StatisticsGraph3Outline } from '@vimble/icons/Chart5StatisticsGraph3Outline'
import { ChecklistBoxCheckListSearchOutline } from '@vimble/icons/ChecklistBoxCheckListSearchOutline'
import { QuestionmarkFaqHelpQuestionaireOutline } from '@vimble/icons/QuestionmarkFaqHelpQuestionaireOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { Touchable } from '../../../kit/press/Touchable'
import { useDefaultStyles } from './priceDisplayStyles'

const points = [
  ['sales', ChecklistBoxCheckListSearchOutline],
  ['range', Chart5StatisticsGraph3Outline]
] as const

/** Explains how reliable an estimate is. */
export function EstimateHelp() {
  const { formatMessage } = useLocalize()
  const styles = useDefaultStyles()
  const [isOpen, setOpen] = useState(false)
  const title = formatMessage({ id: 'unit_insights.pricing.valuation_estimate.help' })
  return (
    <>
      <Touchable
        {...injectViewId('estimate-help')}
        role="button"
        aria-label={title}
        hitSlop={10}
        onPress={() => setOpen(true)}
      >
        <Icon icon={QuestionmarkFaqHelpQuestionaireOutline} width={24} height={24} color="icon/active/secondary" />
      </Touchable>
      <BottomModalView
        title={title}
        isVisible={isOpen}
        onClosePress={() => setOpen(false)}
        onDismiss={() => setOpen(false)}
      >
        <View style={styles.modalContainer}>
          {points.map(([name, icon]) => (
            <View key={name} style={styles.modalBulletPointRow}>
              <View style={styles.modalBulletIcon}>
                <Icon icon={icon} />
              </View>
              <View style={styles.modalTextContainer}>
                <Text typography="label/m">
                  {formatMessage({ id: `unit_insights.pricing.valuation_estimate.help.${name}.title` })}
                </Text>
                <Text typography="body/s">
                  {formatMessage({ id: `unit_insights.pricing.valuation_estimate.help.${name}.text` })}
                </Text>
              </View>
            </View>
          ))}
        </View>
      </BottomModalView>
    </>
  )
}
