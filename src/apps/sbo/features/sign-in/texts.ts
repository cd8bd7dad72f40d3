export const texts = {
  account_verification: 'Confirm your email address',
  back_to_login: 'Back to login',
  description_unverified: 'You can use the app once your email address is confirmed. Do you want to do that now?',
  email: 'Email address',
  email_invalid: 'Enter an email address such as name@example.com',
  email_missing: 'Enter your email address',
  force_update_title: 'This version of the app no longer works. Update it to continue.',
  forgot_your_password: 'Forgot your password?',
  invalid_credentials_message: 'The email address or the password is wrong.',
  login: 'Log in',
  login_has_ended: 'Your session has expired. Log in again to continue.',
  login_subtitle: 'Your listings, leads and credits, wherever you are.',
  login_text: 'Log in',
  no_login_permission: 'This app is for agents. Your account can’t use it.',
  password: 'Password',
  password_missing: 'Enter your password',
  pics_text: 'Personal information notice',
  privacy_policy_link_text: 'privacy policy',
  reset_password_description: 'Enter your email address, and we’ll send you a link to choose a new password.',
  reset_password_error: 'There’s no account with this email address.',
  reset_password_send: 'Send the link',
  reset_password_sent: 'Check your email',
  reset_password_sent_description: 'We’ve sent a link to {email}. It may take a few minutes to arrive.',
  term_and_privacy_text_end: '.',
  term_and_privacy_text_start: 'By using this app, you agree to our ',
  term_of_use_link_text: 'terms of use',
  yes_proceed: 'Yes, continue'
} as const

type SignInTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends SignInTexts {}
}
