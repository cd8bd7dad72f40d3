import { webProps } from '@vimble/foundation/webProps'
import { StyleSheet, Switch, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Icon } from '../../../kit/icons/Icon'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { Tooltip } from '../../../kit/tooltip/Tooltip'

interface AutoUpgradeToggleProps {
  /** Whether the agent wants the selected tier to renew. */
  enabledAutoUpgrade: boolean
  selected?: boolean | null
  disabled?: boolean | null
  /** Whether the listing's current tier renews. If so, the agent can turn this off even if `disabled` is true. */
  isListingAutoUpgrade?: boolean | null
  onSwitchAutoUpgradeValueChange: (isOn: boolean) => void
}

/** Switch for the automatic renewal of a tier. Off while the tier isn't selected. */
export function AutoUpgradeToggle({
  enabledAutoUpgrade,
  selected,
  disabled,
  isListingAutoUpgrade,
  onSwitchAutoUpgradeValueChange
}: AutoUpgradeToggleProps) {
  const isOn = Boolean(selected && enabledAutoUpgrade)
  const isLocked = Boolean(disabled && !isListingAutoUpgrade)
  const color = isLocked ? Colors.disabledMode : Colors.text
  const thumb = isOn ? Colors.primaryBrandingColor : Colors.white
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Text style={[styles.text, { color }]}>{translate('auto_upgrade')}</Text>
        <Tooltip tip={translate('auto_upgrade_tip')}>
          <Icon iconName="Information" style={{ fontSize: 18, color }} />
        </Tooltip>
      </View>
      <Switch
        accessibilityLabel={translate('auto_upgrade')}
        value={isOn}
        disabled={isLocked}
        onValueChange={onSwitchAutoUpgradeValueChange}
        trackColor={{ true: Colors.primaryBrandingColor, false: Colors.disabledMode2 }}
        thumbColor={thumb}
        {...webProps({ activeThumbColor: Colors.white })}
        style={styles.switch}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingVertical: 8 },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...Fonts.weight500_16, flexShrink: 1 },
  switch: { marginRight: 8, transform: [{ scale: 1.3 }] }
})
