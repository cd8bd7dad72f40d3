/*
 * Lets the agent pick a property type and shows the homes of that type with the highest gains. The
 * selected tab's label is the shared state: HEGWidgetTabs sets it, and it picks the group that
 * HEGWidgetTabsContent lists. Whether the agent has the module is worked out from the data, and
 * decides on blurred rows and on the button offered below.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'
import { Card } from '../modules/Card'
import { NewlyPurchasedLabel } from '../modules/NewlyPurchasedLabel'
import type { HEGWidgetData } from '../sign-in/documents'
import { useOpenLinkWithToken } from '../sign-in/useOpenLinkWithToken'
import { HEGWidgetButtons } from './HEGWidgetButtons'
import { HEGWidgetTabs } from './HEGWidgetTabs'
import { HEGWidgetTabsContent } from './HEGWidgetTabsContent'

/** Maximum number of rows per group for agents without the module. */
const previewLength = 3

interface HEGWidgetProps {
  hegWidgetData: HEGWidgetData
  isSelfServeDisabled: boolean
}

/** Shows which owners would gain most from a sale. */
export function HEGWidget({ hegWidgetData, isSelfServeDisabled }: HEGWidgetProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { openLinkWithToken } = useOpenLinkWithToken()
  // The tab is stored as its translated label, not as an id, because HEGWidgetTabs compares and
  // returns labels.
  const [tab, setTab] = useState(() => formatMessage({ id: 'lexmire.condo' }))
  const groups = hegWidgetData.homeEquityGainSGUnitPreviewData ?? []
  // Row counts tell subscribers apart: with groups of 3, 3 and 2 rows the data counts as a
  // preview, but 4 rows in a single group are enough to treat the agent as subscribed for every
  // tab.
  const isSubscribed = groups.some(({ records = [] }) => records.length > previewLength)
  // The label has to equal the group's type apart from case, as "Condo" does for "CONDO". Without
  // a match, the tabs and buttons stay and the list between them is empty.
  const group = groups.find(({ propertyTypeGroup }) => propertyTypeGroup?.toLowerCase() === tab.toLowerCase())
  // The tab as key makes React replace the animated view on each change of tab, which is what
  // triggers the fades.
  return (
    <View {...injectViewId('lexmire-heg-widget')}>
      <Card style={{ padding: spacing('x4'), gap: spacing('x3') }}>
        <View style={[styles.title, { gap: spacing('x2') }]}>
          <Touchable
            id="lexmire-heg-title"
            hitSlop={10}
            withThrottle
            onPress={() => openLinkWithToken('/lexmire/sg/scoutvale')}
          >
            <Text typography="label/m" style={styles.name}>
              {formatMessage({ id: 'lexmire.heg_title' })}
            </Text>
          </Touchable>
          <NewlyPurchasedLabel />
        </View>
        <Text typography="label/xs">{formatMessage({ id: 'lexmire.heg_description' })}</Text>
        <HEGWidgetTabs currentTabName={tab} onTabPress={setTab} />
        <Animated.View key={tab} entering={FadeIn} exiting={FadeOut}>
          {group && (
            <HEGWidgetTabsContent
              name={group.projectName}
              isSubscribed={isSubscribed}
              type={group.propertyTypeGroup}
              records={group.records ?? []}
            />
          )}
        </Animated.View>
        <HEGWidgetButtons isSubscribed={isSubscribed} isSelfServeDisabled={isSelfServeDisabled} />
      </Card>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: 16, fontWeight: '800' }
})
