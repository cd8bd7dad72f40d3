import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import { PlayGoFill } from '@vimble/icons/PlayGoFill'
import { Divider, Icon, useVimble } from '@vimble/packages/listing-creation'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { Chip } from '@vimble/packages/listing-creation/Chip'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { BoldParsedText } from './BoldParsedText'
import { photoGuideLCV3 } from './photoGuideLCV3'

interface GuidePage {
  tab: string
  /** Shown above the tips. */
  notice: string
  /** Text between `<b>` and `</b>` is bold. */
  tips: readonly string[]
}

interface MediaGuideModalProps {
  visible: boolean
  onClose: () => void
  texts: { heading: string; photos: GuidePage; videos: GuidePage }
}

const id = 'media-guide'
const pages = ['photos', 'videos'] as const

/** Tips for good photos and videos. */
export function MediaGuideModal({ visible, onClose, texts }: MediaGuideModalProps) {
  const [page, setPage] = useState<(typeof pages)[number]>('photos')
  const { spacing } = useVimble()
  const { notice, tips } = texts[page]
  return (
    <VimbleCustomModal visible={visible} dataAutomationId={id}>
      <VimbleCustomModal.Header title={texts.heading} onClose={onClose} dataAutomationId={`${id}-header`} />
      <View role="tablist" style={[styles.tabs, { paddingHorizontal: spacing('x4'), paddingBottom: spacing('x4') }]}>
        {pages.map(name => (
          <Chip
            key={name}
            role="tab"
            active={page === name}
            onPress={() => setPage(name)}
            testID={`test-${id}-tab-${name}`}
          >
            <Chip.Text>{texts[name].tab}</Chip.Text>
          </Chip>
        ))}
      </View>
      <Divider />
      <VimbleCustomModal.Body dataAutomationId={id}>
        <ScrollView key={page} contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x4') }}>
          <Alert color="gray">
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.BodyText numberOfLines={undefined}>{notice}</Alert.Layout.BodyText>
            </Alert.Layout>
          </Alert>
          {page === 'photos' && photoGuideLCV3}
          {tips.map(tip => (
            <View key={tip} style={styles.tip}>
              <Icon
                icon={page === 'photos' ? CheckRadioCircleCheckboxCheckCheckmarkConfirmFill : PlayGoFill}
                color="icon/success/primary"
              />
              <BoldParsedText typography="body/s" boldWeight="700" style={styles.text}>
                {tip}
              </BoldParsedText>
            </View>
          ))}
        </ScrollView>
      </VimbleCustomModal.Body>
    </VimbleCustomModal>
  )
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start', gap: 8 },
  tip: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  text: { width: '80%' }
})
