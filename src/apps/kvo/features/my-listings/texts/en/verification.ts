export const verification = {
  'vl.badge.eligible': 'Not verified',
  'vl.badge.in_review': 'In review',
  'vl.badge.verified': 'Verified',
  'vl.badge.expiring_singular': 'Verified, {days} day left',
  'vl.badge.expiring_plural': 'Verified, {days} days left',
  'vl.badge.renew': 'Renewal in review',
  'vl.badge.expired': 'Verification expired',
  'vl.badge.rejected': 'Verification declined',
  'vl.badge.removed': 'Verification removed',
  'vl.badge.extension_rejected': 'Renewal declined',
  'vl.file.size.exceeds.limit': 'The file is larger than {maxLimit}',
  'vl.files_unreadable':
    'One of the files couldn’t be opened, so nothing was added. If a file is only in the cloud, download it first.',
  'vl.document.unsupported.file.type': 'This type of file can’t be used'
} as const
