import { examples } from '@vimble/catalogue/Examples'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { Text } from '@vimble/packages/kelvaro'
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { SampleScreen } from '../examples/SampleScreen'
import { ServerError } from '../images/illustrations'
import { AgentEnquirer } from '../images/people'
import { BottomView } from '../sheet/BottomView'
import { ConfirmationModal } from './ConfirmationModal'
import { FeedbackOverlay } from './FeedbackOverlay'
import { InfoModal } from './InfoModal'

function Question({ name, lines }: { name: string; lines: number }) {
  const [isVisible, setVisible] = useState(false)
  const hide = () => setVisible(false)
  return (
    <>
      <Button title={{ name }} onPress={() => setVisible(true)} />
      <ConfirmationModal
        id="delete-watchlist"
        isVisible={isVisible}
        title="ลบรายการที่ติดตามนี้หรือไม่"
        primaryLabel="Yes"
        secondaryLabel="No"
        onPressPrimary={hide}
        onPressSecondary={hide}
        onClosePress={hide}
      >
        {Array.from({ length: lines }, (_, line) => (
          <Text key={String(line)}>{line + 1}. You will no longer hear of new listings there.</Text>
        ))}
      </ConfirmationModal>
    </>
  )
}

function Info({ name, image }: { name: string; image?: typeof AgentEnquirer | typeof ServerError }) {
  const [isVisible, setVisible] = useState(false)
  return (
    <>
      <Button title={{ name }} onPress={() => setVisible(true)} />
      <InfoModal
        visible={isVisible}
        hideBottomModal={() => setVisible(false)}
        cardTitle="Enquirer type"
        image={image}
        title={image ? 'Work together with another agent' : undefined}
        description="This enquirer is an agent, too. ผู้สอบถามเป็นตัวแทนที่อยู่ในเครือข่ายเดียวกัน"
      />
    </>
  )
}

function Footer() {
  const [isOpen, setOpen] = useState(false)
  return (
    <Sample>
      <BottomView
        isExpandedFooter={isOpen}
        renderCollapsedContent={() => <Text style={{ padding: 16 }}>Total: 12 credits</Text>}
        renderExpandedContent={() => <Text style={{ padding: 16 }}>{'Boost: 4 credits\nSpotlight: 8 credits'}</Text>}
      >
        <Button title={{ name: isOpen ? 'Less' : 'More' }} onPress={() => setOpen(!isOpen)} />
      </BottomView>
    </Sample>
  )
}

export default examples('Kit: modals', { kelvaro: { ConfirmationModal } }, () => ({
  Sheets: (
    <SampleScreen>
      <Question name="Delete" lines={1} />
      <Question name="Delete with many words" lines={40} />
      <Info name="About the enquirer" image={AgentEnquirer} />
      <Info name="With a drawing" image={ServerError} />
      <Info name="Without a picture" />
    </SampleScreen>
  ),
  'Under way': (
    <Sample>
      <View style={{ height: 160 }}>
        <FeedbackOverlay isLoader text="Loading" />
      </View>
      <View style={{ height: 160 }}>
        <FeedbackOverlay icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} text="ประกาศของคุณอยู่ที่ด้านบนแล้ว" />
      </View>
    </Sample>
  ),
  Footer
}))
