import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface RecurringRowProps {
  icon: GlyphName
  label: string
  value: string
  /** The old value, struck through before the new one. */
  oldValue?: string
}

function RecurringRow({ icon, label, value, oldValue }: RecurringRowProps) {
  const { autoRepost: styles } = useTheme()
  return (
    <View style={styles.row}>
      <IconDorvelle {...injectViewId(`recurring-row-${icon}-icon`)} name={icon} style={styles.rowIcon} />
      <Text id={`recurring-row-${label}`} type={Text.types.BodyRegular2} style={styles.rowLabel}>
        {label}
      </Text>
      {oldValue ? (
        <Text type={Text.types.BodyRegular2} style={styles.former}>
          {oldValue}
        </Text>
      ) : null}
      <Text id={`recurring-row-${value}`} type={Text.types.BodyBold2} style={styles.rowValue}>
        {value}
      </Text>
    </View>
  )
}

/** Renders a row of the auto-repost's summary. */
export const renderRecurringRow = (icon: GlyphName, label: string, value: string, oldValue?: string) => (
  <RecurringRow key={label} {...{ icon, label, value, oldValue }} />
)
