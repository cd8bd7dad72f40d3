import { examples } from '@vimble/catalogue/Examples'
import { PlusSquareAddOutline } from '@vimble/icons/PlusSquareAddOutline'
import { Text } from '@vimble/packages/listing-creation'
import { useState } from 'react'
import { View } from 'react-native'
import { GallerySectionGrid } from '../GallerySectionGrid'
import { GallerySectionHeader } from '../GallerySectionHeader'
import type { GalleryMediaItem, GalleryTile } from '../types'
import { photo, photos } from './samples'

const texts = { cover: 'ภาพปก', suspended: 'ถูกระงับ', open: 'ดู' }
const moveTexts = {
  item: (number: number) => `รูปที่ ${number}`,
  earlier: 'เลื่อนขึ้นก่อน',
  later: 'เลื่อนไปทีหลัง',
  place: (place: number, count: number) => `ลำดับที่ ${place} จาก ${count}`
}
const onClick = () => undefined
const tileOf = (medium: GalleryMediaItem): GalleryTile => ({ medium, onClick, edit: { label: 'Edit', onClick } })

const [cover, rotated, suspended, captioned, ...more] = photos(7) as [
  GalleryMediaItem,
  GalleryMediaItem,
  GalleryMediaItem,
  GalleryMediaItem
]
const listing: GalleryMediaItem[] = [
  { ...cover, isCover: true },
  { ...rotated, turn: 90, caption: 'Turned once' },
  { ...suspended, statusCode: 'SUSP', caption: 'Balcony' },
  { ...captioned, caption: 'ห้องนั่งเล่นพร้อมวิวสระว่ายน้ำและสวน' },
  ...more
]
const video: GalleryMediaItem = { id: 20, file: '/film.mp4', thumb: photo('film', '#444'), isCover: true }
const tour: GalleryMediaItem = { id: 21, embed_html: '<iframe src="https://example.com/"></iframe>' }

function Photos({ uploadingItems }: { uploadingItems?: number }) {
  const [media, setMedia] = useState(listing)
  const [message, setMessage] = useState('Nothing moved')
  return (
    <View>
      <GallerySectionHeader
        id="photos"
        heading="รูปภาพของคุณ"
        subHeading="กดค้างที่จุดจับเพื่อเปลี่ยนลำดับ รูปแรกคือภาพปก"
        callToAction={{ label: 'Add', icon: PlusSquareAddOutline, onClick }}
        secondaryCallToAction={{ label: 'เลือกจากคลัง', onClick }}
      />
      <Text testID="moved">{message}</Text>
      <GallerySectionGrid
        id="photos"
        tiles={media.map(tileOf)}
        showColumns
        uploadingItems={uploadingItems}
        texts={texts}
        moveTexts={moveTexts}
        onReorder={(from, to, next) => {
          setMessage(`${from} to ${to}: ${next.map(({ id }) => id)}`)
          setMedia(next)
        }}
      />
    </View>
  )
}

export default examples('Gallery: sections', { listingCreation: {} }, () => ({
  'Photos that can be moved': () => <Photos />,
  'While two are uploaded': () => <Photos uploadingItems={2} />,
  'A move that is refused': () => {
    const [media, setMedia] = useState(photos(4))
    const refuse = () => setTimeout(() => setMedia(photos(4)), 1000)
    return (
      <GallerySectionGrid
        id="refused"
        showColumns
        tiles={media.map(tileOf)}
        texts={texts}
        moveTexts={moveTexts}
        onReorder={(_from, _to, next) => {
          setMedia(next)
          refuse()
        }}
      />
    )
  },
  'Films and tours': (
    <GallerySectionGrid
      id="films"
      tiles={[{ ...tileOf(video), label: 'Library' }, tileOf(tour)]}
      texts={texts}
      moveTexts={moveTexts}
    />
  )
}))
