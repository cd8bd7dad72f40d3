import type { BottomSheetHandle } from '@vimble/bottom-sheet/createBottomSheet'
import { examples } from '@vimble/catalogue/Examples'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { Images1PhotosPicturesShotOutline } from '@vimble/icons/Images1PhotosPicturesShotOutline'
import { LibraryOutline } from '@vimble/icons/LibraryOutline'
import { Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useRef, useState } from 'react'
import { uploadCards as th } from '../../upload-cards/texts/th'
import { AddMediaCaptionModal } from '../AddMediaCaptionModal'
import { AppealModal } from '../AppealModal'
import { AutoTaggingModal } from '../AutoTaggingModal'
import { EditProjectMediaGallery } from '../EditProjectMediaGallery'
import { MediaGuideModal } from '../MediaGuideModal'
import { MediaMenuBottomSheet } from '../MediaMenuBottomSheet'
import { mapPinHome } from '../pictures'
import { SuspendedImagesAlertModal } from '../SuspendedImagesAlertModal'
import type { GalleryMediaItem } from '../types'
import { UploadMediaModal } from '../UploadMediaModal'
import { Opener, photos } from './samples'

const plans: GalleryMediaItem[] = photos(5).map(plan => ({
  ...plan,
  caption: `2 ห้องนอน 2 ห้องน้ำ แบบ ${plan.id} พร้อมห้องทำงาน`
}))
const press = () => undefined
const buttons = { save: 'บันทึก', cancel: 'ยกเลิก' }

export default examples('Gallery: modals', { listingCreation: {} }, () => ({
  Guide: (
    <Opener label="Guide">
      {(isOpen, close) => (
        <MediaGuideModal
          visible={isOpen}
          onClose={close}
          texts={{
            heading: th.media_guide_heading,
            photos: {
              tab: th.media_guide_photos_tab,
              notice: th.media_guide_photos_notice,
              tips: [th.media_guide_photos_tip_light, th.media_guide_photos_tip_level, th.media_guide_photos_tip_tidy]
            },
            videos: {
              tab: th.media_guide_videos_tab,
              notice: th.media_guide_videos_notice,
              tips: [th.media_guide_videos_tip_walk, th.media_guide_videos_tip_length]
            }
          }}
        />
      )}
    </Opener>
  ),
  Introduction: (
    <Opener label="Introduction">
      {(isOpen, close) => (
        <AutoTaggingModal
          id="auto-tagging"
          shouldShow={isOpen}
          onClose={close}
          texts={{
            heading: 'เราตั้งชื่อรูปให้คุณ',
            description: 'เพิ่มรูปของคุณ แล้วเราจะบอกว่าเป็นห้องไหน ผู้ซื้อจะเห็นชื่อเหล่านี้ และคุณแก้ไขได้',
            close: 'เข้าใจแล้ว'
          }}
        />
      )}
    </Opener>
  ),
  'Ways to add media': (
    <Opener label="Add">
      {(isOpen, close) => (
        <UploadMediaModal
          id="upload"
          shouldShow={isOpen}
          onClose={close}
          heading="เพิ่มในประกาศของคุณ"
          callToActions={[
            {
              text: 'เลือกจากโทรศัพท์',
              icon: Images1PhotosPicturesShotOutline,
              onClick: close,
              helperText: 'JPG หรือ PNG ขนาดไม่เกิน 10 MB ต่อรูป'
            },
            {
              text: 'เลือกแปลนห้องจากคลังของเรา',
              icon: LibraryOutline,
              onClick: press,
              isDisabled: true,
              helperText: 'ยังไม่มีแปลนของโครงการนี้'
            }
          ]}
        />
      )}
    </Opener>
  ),
  'Suspended photos': (
    <Opener label="Next">
      {(isOpen, close) => (
        <SuspendedImagesAlertModal
          id="suspended"
          shouldShow={isOpen}
          onClose={close}
          onProceed={close}
          texts={{
            heading: '3 photos are suspended',
            messages: [
              'Suspended photos are hidden from buyers.',
              'You can continue without them, or go back to replace them or ask for a review.'
            ],
            proceed: 'ดำเนินการต่อ',
            cancel: buttons.cancel
          }}
        />
      )}
    </Opener>
  ),
  'An appeal': () => {
    const [sent, setSent] = useState('Nothing sent')
    return (
      <Opener label="Appeal">
        {(isOpen, close) => (
          <>
            <Text testID="sent">{sent}</Text>
            <AppealModal
              id="appeal"
              shouldShow={isOpen}
              onClose={close}
              onSend={reason => {
                setSent(reason)
                close()
              }}
              texts={{
                heading: 'ขอให้ตรวจสอบอีกครั้ง',
                procedure: 'ทีมงานของเราจะตรวจสอบรูปที่ถูกระงับอีกครั้งภายในไม่กี่วันทำการ',
                shareYourReasons: 'บอกเราว่าทำไมจึงควรแสดงรูปนี้',
                placeholder: 'ระบุเหตุผล',
                ...buttons
              }}
            />
          </>
        )}
      </Opener>
    )
  },
  'A caption': () => {
    const [caption, setCaption] = useState('')
    return (
      <Opener label="Caption">
        {(isOpen, close) => (
          <>
            <Text testID="caption">{caption || 'No caption'}</Text>
            <AddMediaCaptionModal
              id="caption"
              shouldShow={isOpen}
              onClose={close}
              onUpdate={setCaption}
              initialCaption={caption}
              maxLength={40}
              texts={{ heading: 'ตั้งชื่อห้อง', label: 'ชื่อห้อง', placeholder: 'ห้องนั่งเล่น', ...buttons }}
            />
          </>
        )}
      </Opener>
    )
  },
  'A menu': () => {
    const sheet = useRef<BottomSheetHandle>(null)
    const [chosen, setChosen] = useState('Nothing chosen')
    const actions = [
      { title: 'ตั้งชื่อห้อง', icon: EditPencilWriteOutline, onPress: () => setChosen('Name') },
      { title: 'เลือกแปลนห้องอื่นจากคลังของโครงการนี้แทน', icon: LibraryOutline, disabled: true },
      { title: 'ลบ', icon: DeleteRemoveGarbageWasteTrashCanOutline, onPress: () => setChosen('Delete') }
    ]
    return (
      <>
        <Button type="secondary" onPress={() => sheet.current?.open()}>
          <Button.Text>Menu</Button.Text>
        </Button>
        <Text testID="chosen">{chosen}</Text>
        <MediaMenuBottomSheet bottomSheetRef={sheet} title="คุณต้องการทำอะไร" actions={actions} />
      </>
    )
  },
  'Floor plans of a project': () => {
    const [picked, setPicked] = useState(plans.slice(0, 1))
    return (
      <Opener label="Library">
        {(isOpen, close) => (
          <>
            <Text testID="picked">{picked.map(({ id }) => id).join(', ')}</Text>
            <EditProjectMediaGallery
              id="library"
              shouldShow={isOpen}
              onClose={close}
              mediaItems={plans}
              pickedProjectMediaItems={picked}
              onConfirm={next => {
                setPicked(next)
                close()
              }}
              texts={{
                heading: 'แปลนห้องของโครงการ',
                confirm: buttons.save,
                cancel: buttons.cancel,
                expand: 'ขยาย',
                shrink: 'ย่อ'
              }}
            />
          </>
        )}
      </Opener>
    )
  },
  'Map pin': mapPinHome
}))
