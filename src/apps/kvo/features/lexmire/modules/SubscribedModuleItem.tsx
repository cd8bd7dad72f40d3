import { Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'
import { LxsSegmentActions, useLXSSegment } from '../sign-in/useLXSSegment'
import { useOpenLinkWithToken } from '../sign-in/useOpenLinkWithToken'
import type { SubscribedModule } from '../sign-in/useSubscribedModules'
import { Card } from './Card'
import { isNew, toDurationDate } from './moduleDates'
import { NewlyPurchasedLabel } from './NewlyPurchasedLabel'

export function SubscribedModuleItem({ subscribedModule }: { subscribedModule: SubscribedModule }) {
  const { title, startDate, endDate, link } = subscribedModule
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { LXSSegmentEvent } = useLXSSegment()
  const { openLinkWithToken } = useOpenLinkWithToken()
  const open = () => {
    LXSSegmentEvent(LxsSegmentActions.HeadToSubscribedModules)
    openLinkWithToken(link)
  }
  const period = { start: toDurationDate(startDate), end: toDurationDate(endDate) }
  return (
    <Card>
      <Touchable role="link" withThrottle onPress={open} style={{ padding: spacing('x3'), gap: spacing('x1') }}>
        <View style={[styles.row, { gap: spacing('x2') }]}>
          <Text typography="label/m" style={styles.title}>
            {title}
          </Text>
          {isNew(startDate) && <NewlyPurchasedLabel />}
        </View>
        <Text typography="body/xs" color="text/active/secondary">
          {formatMessage({ id: 'lexmire.module_period' }, period)}
        </Text>
      </Touchable>
    </Card>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, title: { flexShrink: 1 } })
