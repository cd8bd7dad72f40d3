/*
 * Catalogue entries for the cards and tooltips that introduce a feature: in the flow of a page,
 * floating over a screen, and in a modal. The first two are plain elements, while the modal needs
 * state to open and close and is therefore passed as a component.
 */
import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { View } from 'react-native'
import { ArrowDirection } from '../ArrowDirection'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { IntroTooltipModal } from './IntroTooltipModal'
import { IntroTooltipView } from './IntroTooltipView'
import { NotificationAlert } from './NotificationAlert'

function AboveTheScreen() {
  const [isVisible, setVisible] = useState(false)
  // Serves both the action and the dismissal, since the modal leaves hiding to its caller in both
  // cases.
  const hide = () => setVisible(false)
  return (
    <Sample>
      <Button title={{ name: 'Introduce leads' }} onPress={() => setVisible(true)} />
      <IntroTooltipModal
        isVisible={isVisible}
        title="ผู้สนใจทั้งหมดอยู่ที่นี่"
        description="Answer those who have just written first."
        actionTitle="Show me"
        showCloseIcon
        arrowPosition={{ left: 24 }}
        handleActionPress={hide}
        handleDismissAction={hide}
      />
    </Sample>
  )
}

/**
 * The `NotificationAlert` parameter shadows the import, so the cards use the component that the
 * catalogue hands in. They set `isAbsolute={false}` to take up space one below the other.
 * IntroTooltipView keeps the floating default, so its box gets a fixed height to reserve room for
 * it.
 */
export default examples('Kit: introductions', { kelvaro: { NotificationAlert } }, ({ NotificationAlert }) => ({
  Cards: (
    <Sample gap={40}>
      <NotificationAlert
        isAbsolute={false}
        title="Let your listing repost itself"
        description="Choose the <b>days and times</b>, and we do the rest."
        buttonTitle="Try it"
        arrowPosition={{ left: 40 }}
      />
      <NotificationAlert
        isAbsolute={false}
        isNewTagDisplayed={false}
        title="ตั้งเวลาดันประกาศที่อยู่ในรายการนี้"
        description="เลือก<b>วันและเวลา</b>ที่ต้องการได้ที่นี่"
        arrowDirection={ArrowDirection.Up}
      />
    </Sample>
  ),
  'Over a screen': (
    <Sample locale="th">
      <View style={{ height: 180 }}>
        <IntroTooltipView title="ใหม่ที่นี่" description="ดูว่าใครสนใจประกาศของคุณ" containerStyle={{ top: 8 }} />
      </View>
    </Sample>
  ),
  'Above the screen': AboveTheScreen
}))
