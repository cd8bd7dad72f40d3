export const en = {
  'common.optional': 'Optional',
  'common.search': 'Search',

  'accountsettings.ad_credit_balance': 'Ad-credit balance',
  'accountsettings.ad_credits': 'Ad credits: {credit}',
  'accountsettings.top_up_now': 'Top up now',
  'accountsettings.debug': 'Debug settings',
  'ad_credit.pending': 'Pending',

  'email_newsletter.email': 'Your email address',
  'email_newsletter.newsletters': 'Newsletters',
  'email_newsletter.newsletters_description': 'Market news, tips and offers for agents',
  'email_newsletter.not_saved': 'Your choice of newsletters could not be saved. Please try again.',
  'email_newsletter.unknown': 'We don’t know yet whether your choice was saved. Please look again in a moment.',

  'help_support.title': 'Help and support',
  'help_support.centre': 'Help centre',
  'help_support.contact_us': 'Contact us',

  'editprofile.about': 'About you',
  'editprofile.description': 'Description',
  'editprofile.job_title': 'Job title',
  'editprofile.agency': 'Agency',
  'editprofile.website': 'Website',
  'editprofile.website_wrong': 'Enter the address of a website, such as https://www.example.com',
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
  'editprofile.photo_not_saved': 'Your photo could not be changed. Please try again.',
  'editprofile.photo_unknown':
    'We don’t know yet whether your photo was changed. Please look again in a moment before you choose it anew.',
  'editprofile.load_failed': 'Your profile could not be loaded.',
  'editprofile.list_failed': 'The list could not be loaded. Please try again.',
  'editprofile.saved': 'Your profile is saved.',
  'editprofile.not_saved': 'Your profile could not be saved just now. Your changes are still here: please save again.',
  'editprofile.refused': 'Your profile was not accepted, and nothing was saved. Please check what you changed.',
  'editprofile.offline':
    'You are offline, so nothing was saved. Your changes are still here: save again once you are connected.',
  'editprofile.outcome_unknown':
    'The connection broke, and nobody knows yet whether your profile was saved. Your changes are still here: please save again.'
} as const
