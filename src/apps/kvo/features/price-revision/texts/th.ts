/*
 * Holds the Thai texts of the price onboarding, which the feature registers next to the English
 * ones.
 */
import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

/**
 * The type is derived from the English table, through an import that leaves nothing behind at
 * runtime.
 */
export const th: Translated<typeof en> = {
  'price-revision.onboarding.title_1': 'ราคาของบริการโฆษณา',
  'price-revision.onboarding.description_1': 'ตอนนี้ราคาของบริการโฆษณาขึ้นอยู่กับประกาศที่คุณเลือกใช้',
  'price-revision.onboarding.title_2': 'แต่ละประกาศมีราคาของตัวเอง',
  'price-revision.onboarding.description_2': 'ทำเล ประเภททรัพย์ และราคาที่ประกาศเป็นตัวกำหนดจำนวนเครดิต',
  'price-revision.onboarding.title_3': 'คุณเห็นราคาก่อนเสมอ',
  'price-revision.onboarding.description_3': 'ตรวจสอบจำนวนเครดิตบนประกาศก่อนยืนยัน ระบบจะไม่หักเครดิตก่อนที่คุณยืนยัน'
}
