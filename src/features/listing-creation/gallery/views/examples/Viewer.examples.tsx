import { examples } from '@vimble/catalogue/Examples'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { StarFavoriteAwardFill } from '@vimble/icons/StarFavoriteAwardFill'
import sample from '@vimble/video/sample.mp4'
import { useState } from 'react'
import { EditMediaGallery } from '../EditMediaGallery'
import { GalleryAlert } from '../GalleryAlert'
import type { GalleryMediaItem } from '../types'
import { Opener, photo, photos } from './samples'

const [first, second, third, fourth] = photos(4) as [
  GalleryMediaItem,
  GalleryMediaItem,
  GalleryMediaItem,
  GalleryMediaItem
]
const media: GalleryMediaItem[] = [
  { ...first, isCover: true, caption: 'ห้องนั่งเล่นพร้อมวิวสระว่ายน้ำและสวน' },
  { ...second, statusCode: 'SUSP', suspReason: 'รูปนี้มีเบอร์โทรศัพท์' },
  { ...third, turn: 90 },
  fourth,
  { id: 30, file: String(sample), thumb: photo('film', '#444') },
  { id: 31, embed_html: '<iframe src="https://example.com/"></iframe>', thumb: photo('tour', '#264') },
  { id: 32, embed_html: '<blockquote>No address</blockquote>', thumb: photo('gone', '#642') }
]
const wait = () => new Promise(resolve => setTimeout(resolve, 1000))

export default examples('Gallery: viewer', { listingCreation: {} }, () => ({
  'All kinds of media': () => {
    const [items, setItems] = useState(media)
    const [index, setIndex] = useState(3)
    const [notice, setNotice] = useState('')
    const remove = () => {
      setItems(items.filter((_, place) => place !== index))
      if (index === items.length - 1) setIndex(Math.max(0, index - 1))
    }
    return (
      <Opener label="From the fourth">
        {(isOpen, close) => (
          <EditMediaGallery
            id="photos"
            shouldShow={isOpen}
            onClose={close}
            heading="รูปภาพของคุณ"
            mediaItems={items}
            selectedMediaIndex={index}
            onMediaItemsClick={setIndex}
            callToActions={[
              {
                id: 'cover',
                title: 'ตั้งเป็นภาพปก',
                icon: StarFavoriteAwardFill,
                isSelected: items[index]?.isCover === true,
                onPress: () => wait().then(() => setNotice('เปลี่ยนภาพปกแล้ว'))
              },
              { id: 'appeal', title: 'ขอให้ตรวจสอบอีกครั้ง', icon: EditPencilWriteOutline, disabled: true },
              { id: 'delete', title: 'ลบ', icon: DeleteRemoveGarbageWasteTrashCanOutline, onPress: remove }
            ]}
            updateCaptionCta={{ text: 'ตั้งชื่อห้อง', onClick: () => undefined }}
            confirmCTA={{ text: 'เสร็จสิ้น', onClick: close }}
            addMedia={() => undefined}
            pickedProjectMediaItems={[fourth]}
            texts={{ cover: 'ภาพปก', suspended: 'ผู้ซื้อไม่เห็นรูปนี้', add: 'เพิ่ม' }}
          >
            {notice ? (
              <GalleryAlert
                alert={{ color: 'green', description: notice, offsetBottomNav: true }}
                hide={() => setNotice('')}
                isInViewer
              />
            ) : null}
          </EditMediaGallery>
        )}
      </Opener>
    )
  }
}))
