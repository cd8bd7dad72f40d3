import { InfoCircleTooltipOutline } from '@vimble/icons/InfoCircleTooltipOutline'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Icon, Text } from '../packages/core'
import * as insights from '../packages/insights/Popover'
import * as listingCreation from '../packages/listing-creation/Popover'
import type { PopoverProps } from './createPopover'

const tip = 'You share the commission with the agent who brings the buyer.\n\nBuyers do not see this.'

export default examples('Popover', { listingCreation, insights }, ({ Popover }) => {
  const Explained = ({ label, ...rest }: Partial<PopoverProps> & { label: string }) => {
    const [isVisible, setVisible] = useState(false)
    return (
      <View style={styles.row}>
        <Text typography="label/s">{label}</Text>
        <Popover text={tip} buttonText="Got it" {...rest} isVisible={isVisible} onDismiss={() => setVisible(false)}>
          <Pressable role="button" aria-label={`About ${label}`} hitSlop={10} onPress={() => setVisible(true)}>
            <Icon icon={InfoCircleTooltipOutline} width={20} height={20} />
          </Pressable>
        </Popover>
      </View>
    )
  }
  return {
    'Below its anchor': () => <Explained label="Co-broke" />,
    'Closed by a press outside': () => (
      <Explained
        label="Verified agent"
        title="Verified"
        text="We have checked your licence and your agency."
        withoutActionButton
        closeOnClickOutside
      />
    ),
    'On the other sides': () => (
      <View style={styles.sides}>
        <Explained label="Above" placement="top-start" />
        <Explained label="To the left" placement="left" text="Short" withoutActionButton />
        <Explained label="To the right" placement="right" text="Short" withoutActionButton />
      </View>
    ),
    'At the edge': () => (
      <View style={styles.edge}>
        <Explained label="Reference number" placement="bottom-end" />
      </View>
    )
  }
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sides: { gap: 24, alignItems: 'center' },
  edge: { alignItems: 'flex-end' }
})
