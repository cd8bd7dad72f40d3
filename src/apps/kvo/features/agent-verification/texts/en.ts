export const en = {
  'agent_verification.title': 'Verified agent',
  'agent_verification.not_read': 'We couldn’t load your verification status.',

  'ekyc.title': 'Identity check',
  'ekyc.tooltip': 'You’ll show your ID and take a photo of yourself. We only use them to confirm who you are.',
  'ekyc.tooltip.open': 'About the identity check',
  'ekyc.ribbon.limited': 'Places are limited',
  'ekyc.ribbon.full': 'No places left for now',
  'ekyc.pending.highlight': 'It takes about five minutes',
  'ekyc.pending.description': 'Have your ID ready. The check opens in your browser, which needs your camera.',
  'ekyc.pending.badge': 'Not started',
  'ekyc.pending.button': 'Start the check',
  'ekyc.in_progress.highlight': 'The check isn’t finished',
  'ekyc.in_progress.description': 'Continue in your browser. If you’ve already finished, the result will appear here.',
  'ekyc.in_progress.badge': 'In progress',
  'ekyc.in_progress.button': 'Continue',
  'ekyc.rejected.highlight': 'We couldn’t confirm your identity',
  'ekyc.rejected.description': 'Try again in good light, with an ID that is valid and easy to read.',
  'ekyc.rejected.badge': 'Not confirmed',
  'ekyc.rejected.button': 'Try again',
  'ekyc.confirmed.description': 'We’ve confirmed who you are.',
  'ekyc.confirmed.badge': 'Confirmed',
  'ekyc.not_started': 'The identity check couldn’t be opened. Please try again.',

  'agent_license.title': 'Estate agent’s licence',
  'agent_license.pending.description': 'You can confirm your licence as soon as your identity is confirmed.',
  'agent_license.on_hold.description': 'We’re checking your details. There’s nothing you need to do.',
  'agent_license.ready.description':
    'The badge needs a valid licence. Confirm yours here, and again whenever you get a new one.',
  'agent_license.ready.button': 'Confirm a licence',
  'agent_license.rejected.description':
    'The licence you entered doesn’t match our records. Confirm another one, or ask customer care.',
  'agent_license.rejected.badge': 'Not confirmed',

  'agent_verification_modal.header.license': 'Confirm your licence',
  'agent_verification_modal.header.otp': 'Enter the code',
  'agent_verification_modal.profile.title': 'Your name',
  'agent_verification_modal.profile.explanation': 'The licence must be in this name.',
  'agent_verification_modal.license_step.title': 'Which licence do you hold?',
  'agent_verification_modal.license_step.description':
    'We’ll look it up in the public register and send a code to the mobile number listed there.',
  'agent_verification_modal.license_step.license_dropdown.label': 'Licence type',
  'agent_verification_modal.license_step.license_dropdown.placeholder': 'Choose your licence type',
  'agent_verification_modal.license_step.number.label': 'Licence number',
  'agent_verification_modal.license_step.number.hint': '{count} digits, no letters',
  'agent_verification_modal.license_step.look_up': 'Find my licence',
  'agent_verification_modal.license_step.send_code': 'Send the code',
  'agent_verification_modal.license_step.continue': 'Continue',
  'agent_verification_modal.license_step.mobile_section.title': 'Mobile number in the register',
  'agent_verification_modal.license_step.mobile_section.description':
    'We’ll send the code to this number. If it’s no longer yours, have the register corrected first.',
  'agent_verification_modal.license_step.mobile_section.loader': 'Looking in the register…',
  'agent_verification_modal.license_step.mobile_placeholder': 'Appears once we find your licence',
  'agent_verification_modal.license_step.error.license_invalid':
    'We couldn’t find this licence with a mobile number in the register. Please check the type and number.',
  'agent_verification_modal.license_step.error.generic': 'We couldn’t reach the register. Please try again.',
  'agent_verification_modal.license_step.error.not_sent': 'The code couldn’t be sent. Please try again.',
  'agent_verification_modal.license_step.error.no_answer':
    'We couldn’t confirm whether the code was sent. If you get one, it won’t work here: please ask for a new one.',
  'agent_verification_modal.license_step.error.not_recorded':
    'Your licence wasn’t recorded. Its entry in the register may have changed: please find it again.',

  'agent_verification_modal.warning.mismatch':
    'This licence is registered under another name, so we can’t confirm it for you.',
  'agent_verification_modal.warning.expired': 'According to the register, this licence has expired.',
  'agent_verification_modal.warning.by_hand':
    'Licences of this type can’t be confirmed with a code. Our team checks them manually.',
  'agent_verification_modal.warning.undecided':
    'The register doesn’t show yet whether this licence is yours. Ask us to check it manually.',
  'agent_verification_modal.warning.removed':
    'We removed your badge, so a code can’t bring it back. Ask us for a review.',
  'agent_verification_modal.warning.no_number':
    'The register has no mobile number for this licence, so we can’t send a code. Ask us to check it manually.',
  'agent_verification_modal.warning.mismatch.appeal': 'Is it yours after all? Ask us to check it manually.',
  'agent_verification_modal.warning.expired.appeal': 'Have you renewed it? Ask us to check it manually.',
  'agent_verification_modal.appeal.button': 'Ask for a check',
  'agent_verification_modal.appeal.sent': 'We have your request',
  'agent_verification_modal.appeal.sent_description':
    'Our team will check the licence and email you at {email}. Until then, nothing changes.',
  'agent_verification_modal.appeal.failed': 'We couldn’t confirm that your request has arrived. Please send it again.',

  'agent_verification_modal.otp.sent': 'We sent a six-digit code to <b>{number}</b>.',
  'agent_verification_modal.otp.label': 'Code',
  'agent_verification_modal.otp.verify': 'Confirm',
  'agent_verification_modal.otp.wrong': 'That’s not the code we sent. Please check it.',
  'agent_verification_modal.otp.expired': 'This code has expired. Ask for a new one.',
  'agent_verification_modal.otp.no_answer': 'The code couldn’t be checked. Please try again.',
  'agent_verification_modal.otp.not_received': 'No code yet?',
  'agent_verification_modal.otp.resend': 'Send a new code',
  'agent_verification_modal.otp.resend_in': 'You can ask for a new one in {seconds} s',
  'agent_verification_modal.otp.right': 'Code accepted',
  'agent_verification_modal.otp.not_recorded':
    'We can’t confirm yet that your licence was recorded. Please try again; you won’t need a new code.',
  'agent_verification_modal.otp.record': 'Record my licence',

  'agent_verification_modal.footer.otp.info1': 'Not your number? ',
  'agent_verification_modal.footer.otp.info2': 'Have the register corrected',
  'agent_verification_modal.footer.lpeph.link': 'https://www.lppeh.gov.my',

  'agent_verification_modal.success.title': 'Your licence is confirmed',
  'agent_verification_modal.success.description': '{license} is now on your record.',
  'agent_verification_modal.success.benefits': 'What the badge does for you',
  'agent_verification_modal.success.trust': 'Trust',
  'agent_verification_modal.success.trust_description': 'Clients see that your identity and licence were checked.',
  'agent_verification_modal.success.profile': 'A badge wherever you appear',
  'agent_verification_modal.success.profile_description': 'It appears on your profile and on your listings.',
  'agent_verification_modal.success.done': 'Done'
} as const
