import type { photo as english } from './en'

export const photo: typeof english = {
  edit_profile_photo_title: 'รูปของคุณ',
  photo_new: 'รูปใหม่',
  photo_frame: 'กรอบ',
  photo_crop: 'ครอบตัด',
  photo_delete: 'ลบ',
  photo_delete_title: 'ลบรูปของคุณหรือไม่',
  photo_delete_description: 'ผู้ซื้อจะเห็นรูปเงาสีเทาแทน จนกว่าคุณจะเพิ่มรูปใหม่',
  photo_deleted: 'ลบรูปแล้ว',
  photo_unreadable: 'โหลดรูปไม่สำเร็จ กรุณาลองอีกครั้ง',
  edit_profile_frame_title: 'กรอบรูปของคุณ',
  edit_profile_frame_default_frame_title: 'ไม่มี',
  edit_profile_frame_teal_frame_title: 'สีเขียวน้ำทะเล',
  edit_profile_frame_callNow_frame_title: 'โทรเลย',
  apply: 'ตกลง'
}
