export const actionTexts = {
  grace_after_desc:
    'This listing lacks details that buyers need, and the time to add them is over. Add them before you reactivate it.',
  grace_after_title: 'This listing needs an update',
  reactivate_degraded_expired_listing_message: 'This listing has lost its place among the others.',
  reactivate_expired_listing_message:
    'This listing is published anew, and takes credits again. You choose its tier, and see what it costs, on the next page.',
  reactivate_now: 'Reactivate now',
  success_copy_listing_message: 'Your listing has been copied to your drafts.',
  success_delete_listing_message: 'Your listing has been deleted.',
  success_extend_listing: 'Your listing stays online for longer.',
  success_offline: 'Your listing is offline.',
  success_online: 'Your listing is online.',
  success_readvertise_listing_message: 'Your listing is back at the top.',
  success_upgrade_listing_message: 'Your listing has its new tier.'
}
