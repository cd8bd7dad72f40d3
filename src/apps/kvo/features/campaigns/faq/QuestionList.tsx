import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { AccordionView } from '../../../kit/AccordionView'

interface Question {
  id: number
  question: string
  answer: string
}

interface QuestionListProps {
  data?: readonly Question[]
  /** Opens a page with more help. */
  readMorePress?: () => void
}

/** Answer to a question. Its bullets are smaller than the text, and in another colour. */
const Answer = ({ text }: { text: string }) => (
  <Text typography="body/s">
    {text.split(/(●)/).map((part, index) =>
      part === '●' ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts never change their order
        <Text key={index} typography="caption/xs" color="text/brand/teal">
          {part}
        </Text>
      ) : (
        part
      )
    )}
  </Text>
)

/** Questions with expandable answers, one open at a time. */
export function QuestionList({ data = [], readMorePress }: QuestionListProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const [open, setOpen] = useState<number>()
  return (
    <FlatList
      {...injectViewId('question-list')}
      data={data}
      extraData={open}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={{ padding: spacing('x4') }}
      renderItem={({ item: { question, answer }, index }) => (
        <AccordionView
          id="accordion_view"
          title={question}
          isExpanded={open === index}
          bodyBackgroundStyle={styles.answer}
          onPress={() => setOpen(open === index ? undefined : index)}
        >
          <Answer text={answer} />
        </AccordionView>
      )}
      ListFooterComponent={
        readMorePress && (
          <Text role="link" typography="label/s" underline style={styles.more} onPress={readMorePress}>
            {formatMessage({ id: 'promote_listing.intro.learn.more' })}
          </Text>
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  answer: { paddingBottom: 12 },
  more: { alignSelf: 'flex-start', paddingVertical: 16 }
})
