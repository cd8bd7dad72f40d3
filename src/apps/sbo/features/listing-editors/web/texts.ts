export const texts = {
  leave_page: 'Leave',
  leave_page_message: 'Unsaved changes on this page will be lost.',
  leave_page_title: 'Leave your listing?',
  listing_page: 'Your listing',
  listing_preview: 'Preview'
} as const
