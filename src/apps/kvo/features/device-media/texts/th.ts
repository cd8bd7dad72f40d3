import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'edit_listing.media_gallery_all_albums': 'รูปภาพและวิดีโอทั้งหมด',
  'edit_listing.media_gallery_all_photos': 'รูปภาพทั้งหมด',
  'edit_listing.media_gallery_all_videos': 'วิดีโอทั้งหมด',
  'edit_listing.media_gallery_recent': 'ล่าสุด',
  'edit_listing.media_gallery_last_month': 'เดือนนี้',
  'media_gallery.no_access_title': 'หากต้องการเพิ่มรูปภาพและวิดีโอ กรุณาอนุญาตให้ Dorvelle เข้าถึงได้ในการตั้งค่าของโทรศัพท์',
  'permissions.title': 'รูปภาพและวิดีโอ',
  'permissions.message_files': 'Dorvelle ต้องได้รับอนุญาตจากคุณเพื่อเพิ่มรูปภาพและวิดีโอลงในประกาศ',
  'permissions.error_message_files': 'หากต้องการเพิ่มรูปภาพและวิดีโอ กรุณาอนุญาตให้ Dorvelle เข้าถึงได้ในการตั้งค่าของโทรศัพท์',
  'permissions.save_first': 'กรุณาบันทึกประกาศก่อน เพราะโทรศัพท์จะเปิด Dorvelle ใหม่เมื่อคุณเปลี่ยนสิทธิ์การเข้าถึง',
  'common.allow': 'อนุญาต',
  'common.deny': 'ไว้ทีหลัง',
  'common.settings': 'การตั้งค่า'
}
