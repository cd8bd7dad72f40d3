import { injectViewId } from '@platform/injectViewId'
import { openOutside } from '@platform/outsideLinks'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'
import { Section } from '../modules/Section'
import { FaqItem } from './FaqItem'
import { type Paragraph, useFaqContent } from './useFaqContent'

function FaqParagraph({ passages }: { passages: Paragraph }) {
  return (
    <Text typography="body/xs">
      {passages.map(passage =>
        typeof passage === 'string' ? (
          passage
        ) : (
          <Touchable
            key={passage.link}
            id="lexmire-faq-form"
            withThrottle
            hitSlop={10}
            onPress={() => void openOutside(passage.link)}
          >
            <Text typography="body/xs" underline>
              {passage.text}
            </Text>
          </Touchable>
        )
      )}
    </Text>
  )
}

export function Faq() {
  const { color, spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const entries = useFaqContent()
  const gap = spacing('x2')
  return (
    <View {...injectViewId('lexmire-faq')}>
      <Section title={formatMessage({ id: 'lexmire.faq' })} />
      {entries.map(({ question, answer, list = [], paragraphs = [] }, index) => (
        <FaqItem key={question} title={question} index={index}>
          <View style={{ gap }}>
            <Text typography="body/xs">{answer}</Text>
            {list.map(point => (
              <View key={point} style={[styles.point, { gap }]}>
                <View style={[styles.dot, { backgroundColor: color('text/active/primary') }]} />
                <Text typography="body/xs" style={styles.text}>
                  {point}
                </Text>
              </View>
            ))}
            {paragraphs.map(passages => (
              <FaqParagraph key={String(passages[0])} passages={passages} />
            ))}
          </View>
        </FaqItem>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row' },
  dot: { width: 8, height: 8, marginTop: 5, borderRadius: 4 },
  text: { flex: 1 }
})
