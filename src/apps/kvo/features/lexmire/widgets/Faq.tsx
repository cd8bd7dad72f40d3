/*
 * Renders the questions from useFaqContent as expandable items. Each answer starts with its main
 * text, followed by bullet points and then paragraphs, where an entry has them. Paragraphs may mix
 * plain text with links, which open outside the app.
 */
import { openExternally } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Section } from '../modules/Section'
import { FaqItem } from './FaqItem'
import { type Paragraph, useFaqContent } from './useFaqContent'

/**
 * Links are Text elements nested in the paragraph's Text, so they flow and wrap with the words
 * around them. The address is a link's key, so one paragraph can't hold the same address twice
 * without a key clash.
 */
function FaqParagraph({ passages }: { passages: Paragraph }) {
  return (
    <Text typography="body/xs">
      {passages.map(passage =>
        typeof passage === 'string' ? (
          passage
        ) : (
          <Text
            key={passage.link}
            {...injectViewId('lexmire-faq-form')}
            role="link"
            typography="body/xs"
            underline
            onPress={() => void openExternally(passage.link)}
          >
            {passage.text}
          </Text>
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
  // Question, bullet point and first passage serve as React keys, so each has to be unique among
  // its siblings.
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

/**
 * The top margin lowers the dot towards the middle of the first line, and flex lets long points
 * wrap beside it.
 */
const styles = StyleSheet.create({
  point: { flexDirection: 'row' },
  dot: { width: 8, height: 8, marginTop: 5, borderRadius: 4 },
  text: { flex: 1 }
})
