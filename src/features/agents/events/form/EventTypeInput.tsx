import { EventTypes } from '@core/agent-profile/EventTypes'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { RadioGroup } from '@vimble/packages/agent-profile/RadioGroup'
import { useAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { eventTypeAtom } from './eventFormAtoms'

export function EventTypeInput() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [type, setType] = useAtom(eventTypeAtom)
  return (
    <View style={{ gap: spacing('x2') }}>
      <Text typography="label/s">{t('create_event_type_title')}</Text>
      <RadioGroup labelFirst={false} value={type} onValueChange={setType}>
        <View style={styles.row}>
          {[EventTypes.Offline, EventTypes.Online].map(value => (
            <RadioGroup.Radio key={value} value={value} testID={`event-type-${value}`}>
              <RadioGroup.Radio.Label>{t(`create_event_type_${value}`)}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </View>
      </RadioGroup>
    </View>
  )
}

// The negative margin cancels out the radio rows' own padding at the sides.
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -16 } })
