import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Label } from '../../../kit/Label'

const samples = [
  ['Contacted', 'red'],
  ['Appointment', 'orange'],
  ['Ready', 'green']
] as const

/** Explains labels to agents who have none. */
export function NoLabels() {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('no-labels')} style={[styles.content, { gap: spacing('x4') }]}>
      <Text role="heading" typography="label/l" style={styles.text}>
        {formatMessage({ id: 'lead.labels.add.title' })}
      </Text>
      <Surface
        aria-hidden
        backgroundColor="fill/neutral/secondary"
        borderRadius="medium"
        elevation="soft/down/small"
        style={[styles.card, { padding: spacing('x4'), gap: spacing('x2') }]}
      >
        <Text typography="caption/xs">{formatMessage({ id: 'leads.lead' })}</Text>
        {[128, 92].map(width => (
          <Surface
            key={width}
            backgroundColor="fill/neutral/primary"
            borderRadius="small"
            style={{ width, height: 12 }}
          />
        ))}
        <View style={[styles.labels, { gap: spacing('x2') }]}>
          {samples.map(([text, labelColor]) => (
            <Label key={text} text={text} type="secondary" bg={labelColor} />
          ))}
        </View>
      </Surface>
      <Text typography="body/xs" color="text/active/secondary" style={styles.text}>
        {formatMessage({ id: 'lead.labels.add.desc' })}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  text: { textAlign: 'center' },
  card: { width: '100%', maxWidth: 280 },
  labels: { flexDirection: 'row', flexWrap: 'wrap' }
})
