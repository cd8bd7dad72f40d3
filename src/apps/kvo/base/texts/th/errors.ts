export const errors = {
  'generic.server.error.title': 'เกิดข้อผิดพลาด'
}
