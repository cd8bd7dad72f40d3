import { LockPrivateFill } from '@vimble/icons/LockPrivateFill'
import { Icon, Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { Card } from '@vimble/packages/agent-profile/Card'
import { StyleSheet, View } from 'react-native'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

/** Offers a larger subscription package. Only shown in short profiles, which lack most sections. */
export function PackUpgrade() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const open = () => navigation.navigate(Screen.PackUpgrade, { feature: 'More' })
  return (
    <Card accessible={false} style={[styles.row, { gap: spacing('x2'), margin: spacing('x4') }]}>
      <Icon icon={LockPrivateFill} />
      <View style={[styles.column, { gap: spacing('x4') }]}>
        <View style={{ gap: spacing('x2') }}>
          <Text typography="label/m" role="heading">
            {t('upgrade_title')}
          </Text>
          <Text typography="body/xs">
            {t('upgrade_description')}{' '}
            <Text typography="body/xs" underline role="link" testID="upgrade-learn-more" onPress={open}>
              {t('upgrade_learn_more')}
            </Text>
          </Text>
        </View>
        <Button type="secondary" size="medium" testID="upgrade-button" onPress={open} style={styles.start}>
          <Button.Text>{t('upgrade_btn_title')}</Button.Text>
        </Button>
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flexShrink: 1 },
  start: { alignSelf: 'flex-start' }
})
