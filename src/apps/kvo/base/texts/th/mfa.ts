export const mfa = {
  'mfa.enter_otp_text': 'กรอกรหัสยืนยัน',
  'mfa.code_sent': 'เราส่งรหัส 6 หลักไปที่ {destination} แล้ว',
  'mfa.code_coming': 'เราจะส่งรหัส 6 หลักไปที่ {destination}',
  'mfa.verify': 'ดำเนินการต่อ',
  'mfa.resend': 'ขอรหัสใหม่',
  'mfa.resend_in': 'ขอรหัสใหม่ได้ใน {time}',
  'mfa.send_by': 'รับรหัสทาง',
  'mfa.not_sent': 'ส่งรหัสใหม่ไม่สำเร็จ รอสักครู่แล้วลองอีกครั้ง',
  'mfa.sms_text': 'SMS',
  'mfa.email_text': 'อีเมล',
  'mfa.whatsapp_text': 'WhatsApp',

  'mfa.error_message.OTP_EXPIRED': 'รหัสนี้หมดอายุแล้ว ขอรหัสใหม่ได้เลย',
  'mfa.error_message.INVALID_GRANT': 'รหัสไม่ถูกต้อง ตรวจสอบแล้วลองอีกครั้ง',
  'mfa.error_message.RATE_LIMIT': 'ลองหลายครั้งเกินไป รอสักครู่แล้วค่อยขอรหัสใหม่',
  'mfa.error_message.ACCOUNT_LOCKOUT': 'รหัสไม่ถูกต้อง ลองได้อีก {attempts} ครั้งก่อนบัญชีถูกล็อก'
}
