import type { rules as english } from '../en/rules'

export const rules: Record<keyof typeof english, string> = {
  floor_size_exceed_error: 'ราคาต่อหน่วยพื้นที่ต่ำกว่า {minSize} กรุณาตรวจสอบราคาและขนาดพื้นที่'
}
