export const editing = {
  languages_you_speak: 'ภาษาที่คุณพูดได้',
  search_for_language: 'ค้นหาภาษา',
  back: 'กลับ'
}
