import { injectViewId } from '@platform/react/injectViewId'
import { BadgeVerifiedAwardFill } from '@vimble/icons/BadgeVerifiedAwardFill'
import { Text } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'

/** Badge of an agent whose identity and licence have been verified. */
export function VerifiedAgentBadge() {
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('verified_agent_badge')} style={styles.box}>
      <BadgeSmall type="primary" color="green" backgroundColor="fill/brand/blue">
        <BadgeVerifiedAwardFill fill="#FFFFFF" width={14} height={14} />
        <Text typography="caption/xs" color="text/active/tertiary">
          {formatMessage({ id: 'verified_agent_badge.title' })}
        </Text>
      </BadgeSmall>
    </View>
  )
}

const styles = StyleSheet.create({ box: { width: 121, height: 24, alignItems: 'flex-start' } })
