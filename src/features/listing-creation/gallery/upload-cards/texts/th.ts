import type { uploadCards as english } from './en'

export const uploadCards: Record<keyof typeof english, string> = {
  upload_media_cards_heading: 'เพิ่มรูปภาพ วิดีโอ และอื่น ๆ',
  upload_media_cards_sub_heading: 'ประกาศที่มีรูปสวยได้รับการติดต่อมากกว่า',

  upload_images_card_heading: 'รูปภาพ',
  upload_images_card_sub_heading_required: 'ต้องมีอย่างน้อย {{minUnitPhotos}} รูป',
  upload_images_card_sub_heading_added_singular: 'เพิ่มแล้ว {{photosAdded}} รูป',
  upload_images_card_sub_heading_added_plural: 'เพิ่มแล้ว {{photosAdded}} รูป',
  upload_images_card_sub_heading_suspended_singular: 'ถูกระงับ {{photosSuspended}} รูป',
  upload_images_card_sub_heading_suspended_plural: 'ถูกระงับ {{photosSuspended}} รูป',
  upload_images_card_sub_heading_named_singular: 'ตั้งชื่อแล้ว {{photosNamed}} รูป',
  upload_images_card_sub_heading_named_plural: 'ตั้งชื่อแล้ว {{photosNamed}} รูป',

  upload_floorplans_card_heading: 'แปลนห้อง',
  upload_floorplans_card_sub_heading_added_singular: 'เพิ่มแล้ว {{floorplansAdded}} แปลน',
  upload_floorplans_card_sub_heading_added_plural: 'เพิ่มแล้ว {{floorplansAdded}} แปลน',
  upload_floorplans_card_sub_heading_suspended_singular: 'ถูกระงับ {{floorplansSuspended}} แปลน',
  upload_floorplans_card_sub_heading_suspended_plural: 'ถูกระงับ {{floorplansSuspended}} แปลน',
  upload_floorplans_card_sub_heading_available_in_library_singular: 'มี {{floorplansAvailable}} แปลนในคลังของเรา',
  upload_floorplans_card_sub_heading_available_in_library_plural: 'มี {{floorplansAvailable}} แปลนในคลังของเรา',
  upload_floorplans_card_sub_heading_unavailable_in_library: 'ให้ผู้ซื้อเห็นผังห้อง',

  upload_videos_card_heading: 'วิดีโอ',
  upload_videos_card_sub_heading_initial: 'อัปโหลดหรือแนบลิงก์วิดีโอ',
  upload_videos_card_sub_heading_added_singular: 'เพิ่มแล้ว {{videosAdded}} วิดีโอ',
  upload_videos_card_sub_heading_added_plural: 'เพิ่มแล้ว {{videosAdded}} วิดีโอ',
  upload_videos_card_sub_heading_generating_ai_video_hasVideos: '(กำลังสร้างวิดีโอ AI)',
  upload_videos_card_sub_heading_generating_ai_video_hasNoVideos: 'กำลังสร้างวิดีโอ AI ให้คุณ',
  upload_videos_card_sub_heading_can_generate_ai_video: 'รับวิดีโอ AI จากรูปของคุณฟรี',
  upload_videos_card_sub_heading_has_minimum_characters_for_ai_video: 'เพิ่ม 5 รูปเพื่อรับวิดีโอ AI ฟรี',

  upload_virtual_tours_card_heading: 'ทัวร์เสมือนจริง',
  upload_virtual_tours_card_sub_heading_initial: 'แนบลิงก์ทัวร์ 360°',
  upload_virtual_tours_card_sub_heading_added_singular: 'เพิ่มแล้ว {{virtualToursAdded}} ทัวร์',
  upload_virtual_tours_card_sub_heading_added_plural: 'เพิ่มแล้ว {{virtualToursAdded}} ทัวร์'
}
