import { injectViewId } from '@platform/injectViewId'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { CheckLargeCheckmarkFill } from '@vimble/icons/CheckLargeCheckmarkFill'
import { Icon, Surface, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'

export type LabelLook = Pick<LeadLabel, 'type' | 'backgroundColor'>

const grounds = {
  red: { primary: 'fill/error/primary', secondary: 'fill/error/secondary' },
  green: { primary: 'fill/success/primary', secondary: 'fill/success/secondary' },
  orange: { primary: 'fill/warning/primary', secondary: 'fill/warning/secondary' },
  grey: { primary: 'fill/neutral/quaternary', secondary: 'fill/neutral/primary' }
} as const

const looks: readonly LabelLook[] = (['primary', 'secondary'] as const).flatMap(type =>
  (['red', 'green', 'orange', 'grey'] as const).map(backgroundColor => ({ type, backgroundColor }))
)

interface LabelSwatchesProps {
  value: LabelLook
  onChange: (look: LabelLook) => void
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
      {looks.map(look => {
        const { type, backgroundColor } = look
        const isChosen = value.type === type && value.backgroundColor === backgroundColor
        return (
          <Touchable
            key={`${backgroundColor}-${type}`}
            role="radio"
            aria-checked={isChosen}
            accessibilityLabel={formatMessage({ id: `lead.labels.colour.${backgroundColor}.${type}` })}
            hitSlop={6}
            onPress={() => onChange(look)}
          >
            <Surface
              {...injectViewId(isChosen ? 'label-colour-chosen' : undefined)}
              backgroundColor={grounds[backgroundColor][type]}
              borderColor="border/static/secondary"
              style={styles.swatch}
            >
              {isChosen && (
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
