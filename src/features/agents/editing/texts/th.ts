export const editing = {
  languages_you_speak: 'ภาษาที่คุณพูดได้',
  search_for_language: 'ค้นหาภาษา',
  back: 'กลับ',
  select_up_to: 'เลือกได้สูงสุด {{max}} รายการ',
  limitTitle: 'เลือกทักษะมากเกินไป',
  limitDescription: 'ผู้ซื้อจะเห็นได้สูงสุด {{max}} รายการ นำบางรายการออก แล้วบันทึกอีกครั้ง'
}
