import { Text } from '@vimble/packages/insights'
import { StyleSheet, View } from 'react-native'
import { examples } from '../../catalogue/Examples'
import * as insights from '../../packages/insights/Button'

export default examples('Button, tertiary', { insights }, ({ ButtonTertiary, getTextColor }) => {
  // Don't use the label colour of "tertiary": it needs a light fill, which this button doesn't have in every theme.
  const labelColor = (disabled?: boolean) => getTextColor('secondary', !disabled)
  const renderButton = (label: string, props: Parameters<typeof ButtonTertiary>[0] = {}) => (
    <ButtonTertiary {...props} onPress={() => undefined}>
      <Text typography="label/s" color={labelColor(props.disabled)}>
        {label}
      </Text>
    </ButtonTertiary>
  )
  return {
    States: (
      <View style={styles.row}>
        {renderButton('Export')}
        {renderButton('Disabled', { disabled: true })}
        {renderButton('Loading', { loading: true })}
        {renderButton('Small', { size: 'small' })}
      </View>
    )
  }
})

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } })
