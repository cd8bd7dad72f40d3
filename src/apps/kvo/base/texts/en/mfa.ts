export const mfa = {
  'mfa.enter_otp_text': 'Enter your code',
  'mfa.code_sent': 'We sent a 6-digit code to {destination}.',
  'mfa.code_coming': 'We’ll send a 6-digit code to {destination}.',
  'mfa.verify': 'Continue',
  'mfa.resend': 'Send a new code',
  'mfa.resend_in': 'New code in {time}',
  'mfa.send_by': 'Get the code by',
  'mfa.not_sent': 'We couldn’t send a new code. Try again in a moment.',
  'mfa.sms_text': 'SMS',
  'mfa.email_text': 'Email',
  'mfa.whatsapp_text': 'WhatsApp',

  'mfa.error_message.OTP_EXPIRED': 'This code has expired. Ask for a new one.',
  'mfa.error_message.INVALID_GRANT': 'That’s not the code we sent. Check it and try again.',
  'mfa.error_message.RATE_LIMIT': 'That’s a lot of tries. Wait a few minutes, then ask for a new code.',
  'mfa.error_message.ACCOUNT_LOCKOUT':
    'That’s not the code we sent. Tries left before your account is locked: {attempts}'
}
