import { appLocale, languageOf } from '@core/translations/appLocale'

// Apart from the translations, which a failed start may not have.
const texts = {
  en: {
    title: 'Oops, something went wrong!',
    unexpected: 'Sorry, there seems to be an unexpected error.',
    connection: 'There seems to be a problem with your connection.',
    blocked:
      'Access to this app has been blocked by Cloudflare due to suspicious behavior. If you believe this block has been triggered in error, please share the Ray ID with us by emailing our customer support team at {address}',
    error: 'Error',
    retry: 'Retry'
  },
  th: {
    title: 'มีบางอย่างผิดพลาด',
    unexpected: 'ขออภัย เกิดข้อผิดพลาดที่ไม่คาดคิด',
    connection: 'การเชื่อมต่ออินเทอร์เน็ตของคุณอาจมีปัญหา',
    blocked:
      'Cloudflare ได้บล็อกการเข้าถึงแอปนี้เนื่องจากพบพฤติกรรมที่น่าสงสัย หากคุณเชื่อว่าการบล็อกนี้เกิดจากความผิดพลาด โปรดแจ้ง Ray ID ให้เราทราบโดยส่งอีเมลถึงฝ่ายบริการลูกค้าที่ {address}',
    error: 'ข้อผิดพลาด',
    retry: 'ลองอีกครั้ง'
  }
}

export const failureText = (id: keyof typeof texts.en): string => texts[languageOf(appLocale())][id]
