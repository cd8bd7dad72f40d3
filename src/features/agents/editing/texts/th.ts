export const editing = {
  languages_you_speak: 'ภาษาที่คุณพูดได้',
  search_for_language: 'ค้นหาภาษา',
  back: 'กลับ',
  select_up_to: 'เลือกได้สูงสุด {{max}} รายการ',
  limitTitle: 'เลือกทักษะมากเกินไป',
  limitDescription: 'ผู้ซื้อจะเห็นได้สูงสุด {{max}} รายการ นำบางรายการออก แล้วบันทึกอีกครั้ง',
  edit_job_title: 'แก้ไขตำแหน่งงาน',
  agency: 'บริษัทเอเจนซี่',
  agent_licence: 'ใบอนุญาตของคุณ',
  agency_licence: 'ใบอนุญาตของบริษัท',
  feedback_title: 'ความคิดเห็นของคุณ',
  feedback_field_label: 'คุณชอบอะไร และอะไรที่ควรปรับปรุง',
  feedback_success_toast: 'ขอบคุณสำหรับความคิดเห็นของคุณ',
  submit: 'ส่ง'
}
