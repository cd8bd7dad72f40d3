export const media = {
  // The step
  'edit_listings.media_save_draft': 'บันทึก',
  'edit_listings.media_next': 'ถัดไป',
  'edit_listings.media_move_failed': 'บันทึกลำดับใหม่ไม่ได้',

  // Photos and floor plans
  'edit_listings.photos_subtitle': '{count} จาก {limit} รูป ผู้ซื้อจะเห็นรูปแรกก่อน แตะรูปค้างไว้แล้วลากเพื่อย้าย',
  'edit_listings.floor_plans_subtitle': '{count} จาก {limit} แปลน แตะค้างไว้แล้วลากเพื่อย้าย',
  'edit_listings.add_photos': 'เพิ่มรูปถ่าย',
  'edit_listings.add_floor_plans': 'เพิ่มแปลนห้อง',
  'edit_listings.photo_cover': 'รูปปก',
  'edit_listings.photo_suspended': 'ถูกซ่อน',
  'edit_listings.photo_ask_for_review': 'ผู้ซื้อไม่เห็นรูปนี้ ขอให้ตรวจสอบอีกครั้ง',

  // The library of the property
  'edit_listings.our_library_photo_title': 'รูปจากคลังของเรา',
  'edit_listings.our_library_photo_description': 'ประกาศของคุณแสดงรูปของ {title} อีก {amount} รูป',
  'edit_listings.manage_photos': 'เลือกรูป',
  'edit_listings.library_photos_hint': 'ประกาศของคุณจะแสดงรูปที่เลือกไว้',
  'edit_listings.our_library_floor_plan_title': 'แปลนห้องจากคลังของเรา',
  'edit_listings.our_library_floor_plan_description': 'แปลนห้องของโครงการนี้ที่มีจำนวนห้องนอนและห้องน้ำตรงกับประกาศของคุณ',
  'edit_listings.manage_floor_plans': 'เลือกแปลนห้อง',
  'edit_listings.no_library_floor_plans': 'ประกาศของคุณยังไม่แสดงแปลนห้องจากคลังของเรา',
  'edit_listings.library_floor_plans_hint': 'ประกาศของคุณจะแสดงแปลนห้องที่เลือกไว้',
  'edit_listings.library_is_empty': 'คลังของเรายังไม่มีสิ่งที่ตรงกับประกาศนี้',

  // Which photos are allowed
  'edit_listings.photo_quality_guide_link': 'ใช้รูปแบบไหนได้บ้าง',
  'edit_listings.photo_quality_guide_title': 'รูปที่ดีช่วยให้มีผู้สนใจมากขึ้น',
  'edit_listings.photo_quality_guide_allowed': 'ใช้ได้',
  'edit_listings.photo_quality_guide_allowed_description': 'รูปของที่พักที่สว่างและคมชัด',
  'edit_listings.photo_quality_guide_suspended': 'จะถูกซ่อน',
  'edit_listings.photo_quality_guide_suspended_description_1': 'รูปที่มีข้อความ หมายเลขโทรศัพท์ หรือลายน้ำ',
  'edit_listings.photo_quality_guide_suspended_description_2': 'รูปหลายรูปที่นำมารวมเป็นรูปเดียว',
  'edit_listings.photo_quality_guide_suspended_description_3': 'แปลนห้องที่อยู่ในรูปถ่าย โปรดเพิ่มในส่วนแปลนห้อง',

  // Suspended photos
  'suspended_photo.header': 'รูปที่ถูกซ่อน',
  'suspended_photo.title': 'ผู้ซื้อมองไม่เห็นรูปนี้',
  'suspended_photo.default_reason': 'รูปนี้ไม่เป็นไปตามกฎการใช้รูปของเรา',
  media_suspension_phone: 'มีหมายเลขโทรศัพท์ในรูป',
  media_suspension_watermark: 'มีลายน้ำในรูป',
  'suspended_photo.phone_and_watermark': 'มีหมายเลขโทรศัพท์และลายน้ำในรูป',
  'suspended_photo.seems_phone': 'ดูเหมือนจะมีหมายเลขโทรศัพท์ในรูป',
  'suspended_photo.seems_watermark': 'ดูเหมือนจะมีลายน้ำในรูป',
  'suspended_photo.seems_phone_and_watermark': 'ดูเหมือนจะมีหมายเลขโทรศัพท์และลายน้ำในรูป',
  'suspended_photo.was_moderated': 'ทีมงานของเราตรวจสอบรูปนี้แล้ว',
  'suspended_photo.was_sent': 'คุณขอให้ตรวจสอบแล้ว ทีมงานของเราจะดูรูปนี้ในไม่ช้า',
  'suspended_photo.comment': 'ทำไมผู้ซื้อจึงควรเห็นรูปนี้',
  'suspended_photo.comment_placeholder': 'บอกสิ่งที่ทีมงานของเราควรทราบ',
  'suspended_photo.send': 'ขอให้ตรวจสอบอีกครั้ง',
  'suspended_photo.sent': 'ทีมงานของเราจะตรวจสอบรูปนี้อีกครั้ง',

  // Films and tours
  'edit_listings.videos_subtitle': 'อัปโหลดวิดีโอ หรือแสดงวิดีโอจาก YouTube, Vimeo และอื่น ๆ',
  'edit_listings.virtual_tours_subtitle': 'ให้ผู้ซื้อเดินชมที่พักได้เสมือนจริง',
  'edit_listings.add_videos': 'เพิ่มวิดีโอ',
  'edit_listings.add_virtual_tours': 'เพิ่มทัวร์เสมือนจริง',
  'edit_listings.modal_upload_video': 'อัปโหลดจากโทรศัพท์',
  'edit_listings.modal_embed_video': 'วางลิงก์ของวิดีโอ',
  'edit_listings.modal_embed_virtual_tours': 'วางลิงก์ของทัวร์เสมือนจริง',
  'edit_listings.embed_video_header_title': 'เพิ่มวิดีโอ',
  'edit_listings.embed_virtual_tour_title': 'เพิ่มทัวร์เสมือนจริง',
  'edit_listings.embed_video_placeholder': 'ลิงก์',
  'edit_listings.embed_video_instructions': 'จาก YouTube, Vimeo, TikTok, Instagram หรือ Facebook',
  'edit_listings.embed_video_how_to': 'จะหาลิงก์ได้จากที่ไหน',
  'edit_listings.embed_video_header_right_button': 'เพิ่ม',
  'edit_listings.embed_video_failed': 'เพิ่มลิงก์ไม่ได้ โปรดตรวจสอบแล้วลองอีกครั้ง',
  'edit_listings.embed_video_guide_title': 'วิธีหาลิงก์',
  'edit_listings.youtube_guide_share': 'เปิดวิดีโอบน YouTube แล้วแตะ “แชร์”',
  'edit_listings.youtube_guide_copy': 'แตะ “คัดลอกลิงก์” แล้วกลับมาวางที่นี่',
  'edit_listings.vimeo_guide_share': 'เปิดวิดีโอบน Vimeo แล้วแตะ “แชร์”',
  'edit_listings.vimeo_guide_copy': 'คัดลอกลิงก์ แล้วกลับมาวางที่นี่',

  // The phone’s albums
  'edit_listing.media_gallery_albums': 'อัลบั้ม',
  'edit_listing.media_gallery_is_empty': 'ไม่มีรายการที่เพิ่มได้',
  'edit_listing.media_gallery_select': 'เลือกหลายรายการ',
  'edit_listing.media_gallery_multiselect_photos_title': 'เลือกรูปถ่าย',
  'edit_listing.media_gallery_multiselect_floorplans_title': 'เลือกแปลนห้อง',
  'edit_listing.media_gallery_multiselect_videos_title': 'เลือกวิดีโอ',
  'edit_listing.media_gallery_multiselect_selected_title': 'เลือกแล้ว {amount} รายการ',
  'edit_listing.media_gallery_multiselect_limit_reached_photos': 'ประกาศหนึ่งมีรูปได้ {limit} รูป คุณเพิ่มได้อีก {amount} รูป',
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans':
    'ประกาศหนึ่งมีแปลนห้องได้ {limit} แปลน คุณเพิ่มได้อีก {amount} แปลน',
  'edit_listing.media_gallery_multiselect_limit_reached_videos':
    'ประกาศหนึ่งมีวิดีโอได้ {limit} รายการ คุณเพิ่มได้อีก {amount} รายการ',
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour':
    'ประกาศหนึ่งมีทัวร์เสมือนจริงได้ {limit} รายการ คุณเพิ่มได้อีก {amount} รายการ',
  'edit_listing.media_gallery_multiselect_limit_reached_photos_0_uploaded': 'ประกาศหนึ่งมีรูปได้ {limit} รูป',
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans_0_uploaded': 'ประกาศหนึ่งมีแปลนห้องได้ {limit} แปลน',
  'edit_listing.media_gallery_multiselect_limit_reached_videos_0_uploaded': 'ประกาศหนึ่งมีวิดีโอได้ {limit} รายการ',
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour_0_uploaded':
    'ประกาศหนึ่งมีทัวร์เสมือนจริงได้ {limit} รายการ',
  'media_gallery.limited_access_title': 'Dorvelle เห็นรูปของคุณเพียงบางส่วน',
  'media_gallery.first_option_title': 'เลือกรูปเพิ่มเติม',
  'media_gallery.second_option_title': 'เปลี่ยนในการตั้งค่า',
  'common.manage': 'จัดการ'
}
