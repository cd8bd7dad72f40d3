import { injectViewId } from '@platform/react/injectViewId'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { CheckLargeCheckmarkFill } from '@vimble/icons/CheckLargeCheckmarkFill'
import { Icon, Surface, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'

export type LabelStyle = Pick<LeadLabel, 'type' | 'backgroundColor'>

const backgroundColors = {
  red: { primary: 'fill/error/primary', secondary: 'fill/error/secondary' },
  green: { primary: 'fill/success/primary', secondary: 'fill/success/secondary' },
  orange: { primary: 'fill/warning/primary', secondary: 'fill/warning/secondary' },
  grey: { primary: 'fill/neutral/quaternary', secondary: 'fill/neutral/primary' }
} as const

const labelStyles: readonly LabelStyle[] = (['primary', 'secondary'] as const).flatMap(type =>
  (['red', 'green', 'orange', 'grey'] as const).map(backgroundColor => ({ type, backgroundColor }))
)

interface LabelSwatchesProps {
  value: LabelStyle
  onChange: (labelStyle: LabelStyle) => void
}

/** Colour picker for a label. */
export function LabelSwatches({ value, onChange }: LabelSwatchesProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <View
      role="radiogroup"
      aria-label={formatMessage({ id: 'lead.labels.colour' })}
      style={[styles.swatches, { gap: spacing('x3') }]}
    >
      {labelStyles.map(labelStyle => {
        const { type, backgroundColor } = labelStyle
        const isSelected = value.type === type && value.backgroundColor === backgroundColor
        return (
          <Touchable
            key={`${backgroundColor}-${type}`}
            role="radio"
            aria-checked={isSelected}
            accessibilityLabel={formatMessage({ id: `lead.labels.colour.${backgroundColor}.${type}` })}
            hitSlop={6}
            onPress={() => onChange(labelStyle)}
          >
            <Surface
              {...injectViewId(isSelected ? 'label-colour-chosen' : undefined)}
              backgroundColor={backgroundColors[backgroundColor][type]}
              borderColor="border/static/secondary"
              style={styles.swatch}
            >
              {isSelected && (
                <Icon
                  icon={CheckLargeCheckmarkFill}
                  width={16}
                  height={16}
                  color={type === 'primary' ? 'icon/active/tertiary' : 'icon/active/primary'}
                />
              )}
            </Surface>
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap' },
  swatch: {
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center'
  }
})
