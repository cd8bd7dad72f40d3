import type { uploadCards as english } from './en'

export const uploadCards: Record<keyof typeof english, string> = {
  upload_media_cards_heading: 'เพิ่มรูปภาพ วิดีโอ และอื่นๆ',
  upload_media_cards_sub_heading: 'ประกาศที่มีรูปสวยได้รับการติดต่อมากกว่า',

  media_guide_heading: 'รูปและวิดีโอที่ช่วยให้ขายได้',
  media_guide_photos_tab: 'รูปภาพ',
  media_guide_photos_notice: 'รูปที่มีลายน้ำ เบอร์โทรศัพท์ หรือโลโก้จะถูกระงับ',
  media_guide_photos_tip_light: '<b>ให้แสงเข้าห้อง</b> เปิดม่านและเปิดไฟให้สว่าง',
  media_guide_photos_tip_level: '<b>ถือโทรศัพท์แนวนอนให้ตรง</b> ที่ระดับหน้าอก',
  media_guide_photos_tip_tidy: '<b>จัดห้องให้เรียบร้อยก่อน</b> ผู้ซื้ออยากเห็นห้อง ไม่ใช่ข้าวของ',
  media_guide_photos_tip_rooms: '<b>ถ่ายให้ครบทุกห้อง</b> โดยเริ่มจากห้องที่สวยที่สุด',
  media_guide_videos_tab: 'วิดีโอ',
  media_guide_videos_notice: 'วิดีโอมีขนาดได้ไม่เกิน 50 MB หรือแนบลิงก์จาก YouTube, TikTok หรือ Vimeo',
  media_guide_videos_tip_walk: '<b>เดินช้าๆ</b> จากประตูหน้าเข้าไปทั่วบ้าน เหมือนผู้มาเยี่ยมชม',
  media_guide_videos_tip_length: '<b>ถ่ายให้สั้น</b> หนึ่งนาทีก็เพียงพอสำหรับบ้านส่วนใหญ่',
  media_guide_videos_tip_voice: '<b>บรรยายสิ่งที่เห็น</b> หรือใส่เพลงภายหลัง และปิดทีวีกับพัดลมก่อนถ่าย',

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
