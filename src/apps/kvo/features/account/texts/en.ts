export const en = {
  'common.optional': 'Optional',

  'accountsettings.ad_credit_balance': 'Ad credit balance',
  'accountsettings.ad_credits': 'Ad credits: {credit}',
  'accountsettings.top_up_now': 'Top up now',
  'accountsettings.debug': 'Debug settings',
  'ad_credit.pending': 'Pending',

  'email_newsletter.email': 'Your email address',
  'email_newsletter.newsletters': 'Newsletters',
  'email_newsletter.newsletters_description': 'Market news, tips and offers for agents',
  'email_newsletter.not_saved': 'Your newsletter choices couldn’t be saved. Please try again.',
  'email_newsletter.unknown': 'We can’t confirm yet whether your choices were saved. Please check again in a moment.',

  'help_support.title': 'Help and support',
  'help_support.centre': 'Help centre',
  'help_support.contact_us': 'Contact us',

  'editprofile.about': 'About you',
  'editprofile.description': 'Description',
  'editprofile.job_title': 'Job title',
  'editprofile.agency': 'Agency',
  'editprofile.website': 'Website',
  'editprofile.website_wrong': 'Enter a web address, such as https://www.example.com',
  'editprofile.address': 'Contact details',
  'editprofile.street_address': 'Street address',
  'editprofile.street_address1': 'Street address, line 1',
  'editprofile.street_address2': 'Street address, line 2',
  'editprofile.city': 'City',
  'editprofile.region': 'Region',
  'editprofile.postcode': 'Postcode',
  'editprofile.fax': 'Fax',
  'editprofile.name': 'Name',
  'editprofile.email': 'Email',
  'editprofile.mobile': 'Mobile',
  'editprofile.line_id': 'LINE ID',
  'editprofile.personal_information': 'Personal information',
  'editprofile.change_personal_information': 'Has something changed?',
  'editprofile.contact_customer_service_part':
    'Only customer care can change your personal information. Please write to {email}',
  'editprofile.change_photo': 'Change photo',
  'editprofile.photo_not_saved': 'Your photo couldn’t be changed. Please try again.',
  'editprofile.photo_unknown':
    'We can’t confirm yet whether your photo was changed. Please check again in a moment before you choose it again.',
  'editprofile.load_failed': 'Your profile couldn’t be loaded.',
  'editprofile.list_failed': 'The list couldn’t be loaded. Please try again.',
  'editprofile.saved': 'Profile saved',
  'editprofile.not_saved': 'Your profile couldn’t be saved. Your changes are still here: please try again.',
  'editprofile.refused': 'Your changes weren’t accepted, so nothing was saved. Please check them and try again.',
  'editprofile.offline':
    'You’re offline, so nothing was saved. Your changes are still here: save again once you’re connected.',
  'editprofile.outcome_unknown':
    'The connection dropped, so we can’t confirm whether your profile was saved. Your changes are still here: please save again.'
} as const
