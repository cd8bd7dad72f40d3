export const areas = {
  operates_in: 'พื้นที่ที่คุณดูแล',
  regions_operated: 'เขต',
  hdb_estates: 'ย่านที่อยู่อาศัย HDB',
  selected: 'เลือกแล้ว {{selected}} รายการ'
}
