import { appLocale, languageOf } from '@core/translations/appLocale'

// Keep these texts separate from the translations, which may not have loaded when the app fails to start.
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
    title: 'เกิดข้อผิดพลาด',
    unexpected: 'ขออภัย ระบบขัดข้อง',
    connection: 'การเชื่อมต่ออินเทอร์เน็ตอาจมีปัญหา',
    blocked:
      'Cloudflare บล็อกการเข้าถึงแอปนี้เพราะพบพฤติกรรมที่น่าสงสัย หากคิดว่าไม่ถูกต้อง กรุณาแจ้ง Ray ID ทางอีเมลถึงฝ่ายบริการลูกค้าที่ {address}',
    error: 'ข้อผิดพลาด',
    retry: 'ลองอีกครั้ง'
  }
}

export const failureText = (id: keyof typeof texts.en): string => texts[languageOf(appLocale())][id]
