import type { Country, Locale } from '../../base/constants/build'
import { bannerFirst, bannerPhoto, bannerSeen } from '../images/listingPreviews'
import type { SpotlightBannerProps } from './SpotlightBanner'

type Banners = Record<Country, Partial<Record<Locale, Pick<SpotlightBannerProps, 'title' | 'detail' | 'img'>[]>>>

const spotlight = [
  { title: 'Above the other listings', detail: 'Your listing appears at the top of the results.', img: bannerFirst },
  { title: 'Stands out', detail: 'A frame and a label set it apart from the rest.', img: bannerPhoto },
  { title: 'More buyers', detail: 'More people open it, and more of them write to you.', img: bannerSeen }
]

/** Banners that explain the benefits of the ad product Spotlight. */
export const SPOTLIGHTS: Banners = {
  sg: { en: spotlight },
  my: { en: spotlight },
  th: {
    en: spotlight,
    th: [
      { title: 'อยู่เหนือประกาศอื่น', detail: 'ประกาศของคุณขึ้นเป็นอันดับต้นๆ ของผลการค้นหา', img: bannerFirst },
      { title: 'เห็นได้ทันที', detail: 'กรอบและป้ายทำให้ประกาศโดดเด่นกว่าประกาศอื่น', img: bannerPhoto },
      { title: 'ผู้ซื้อมากขึ้น', detail: 'มีคนเปิดดูและติดต่อคุณมากขึ้น', img: bannerSeen }
    ]
  }
}

const zephra = [
  { title: 'The largest photos', detail: 'Buyers see your listing in full width.', img: bannerPhoto },
  { title: 'The best place', detail: 'It comes before boosts and spotlights.', img: bannerFirst },
  { title: 'The most views', detail: 'No other product is seen as often.', img: bannerSeen }
]

/** Banners that explain the benefits of the ad product Zephra. */
export const ZEPHRAS: Banners = {
  sg: { en: zephra },
  my: { en: zephra },
  th: {
    en: zephra,
    th: [
      { title: 'รูปใหญ่ที่สุด', detail: 'ผู้ซื้อเห็นประกาศของคุณเต็มความกว้างหน้าจอ', img: bannerPhoto },
      { title: 'ตำแหน่งที่ดีที่สุด', detail: 'อยู่เหนือประกาศที่ใช้บูสต์และสปอตไลต์', img: bannerFirst },
      { title: 'ยอดเข้าชมสูงสุด', detail: 'ไม่มีบริการอื่นที่คนเห็นบ่อยเท่านี้', img: bannerSeen }
    ]
  }
}
