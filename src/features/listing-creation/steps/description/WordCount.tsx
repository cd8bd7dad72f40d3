import { Text } from '@vimble/packages/listing-creation'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { countWords } from '../../fields/description/countWords'
import { useTexts } from '../../texts/useTexts'
import { DescriptionWordCountModal } from './DescriptionWordCountModal'

/** Shows how many words a text has. A press shows how many are required. */
export function WordCount({ text, testID }: { text: string; testID: string }) {
  const t = useTexts()
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Pressable role="button" hitSlop={12} testID={testID} onPress={() => setOpen(true)}>
        <Text typography="caption/xs" underline>
          {t('words', { count: countWords(text) })}
        </Text>
      </Pressable>
      <DescriptionWordCountModal isVisible={isOpen} toggle={setOpen} />
    </>
  )
}
