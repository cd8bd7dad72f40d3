export const en = {
  'common.status': 'Status',

  'agent_rating_review.title': 'Ratings and reviews',
  'agent_rating_review.overview.max_rating': 'out of 5',
  'agent_rating_review.overview.reviews': 'Reviews received: {received}',
  'agent_rating_review.filter.title': 'What clients say',
  'agent_rating_review.filter.all': 'All ({all})',
  'agent_rating_review.filter.appealed': 'Appealed ({appealed})',
  'agent_rating_review.load_error': 'Your reviews couldn’t be loaded.',
  'agent_rating_review.load_more_error': 'More reviews couldn’t be loaded.',

  'agent_rating_review.review.hidden': 'Not shown on your profile',
  'agent_rating_review.customer_name.default': 'A client',
  'agent_rating_review.review.provided_by': 'Provided by {agencyName}',

  'agent_rating_review.empty.title': 'No reviews yet',
  'agent_rating_review.empty.desc':
    'Buyers and sellers choose agents that others recommend. Send your clients the page where they can rate you.',
  'agent_rating_review.empty.share': 'Ask for reviews',
  'agent_rating_review.empty.learn_more': 'How ratings work',
  'agent_rating_review.empty.faq': 'About ratings and reviews',
  'agent_rating_review.empty.appealed': 'You have no appealed reviews',
  'agent_rating_review.share.title': 'Happy client?',
  'agent_rating_review.share.desc': 'Ask while they remember.',

  'agent_rating_review.detail.customer': 'Customer',
  'agent_rating_review.profile.name.placeholder': 'No name given',
  'agent_rating_review.detail.date.received': 'Received on',
  'agent_rating_review.detail.overall.ratings': 'Overall rating',
  'agent_rating_review.detail.about': 'About "{name}"',
  'agent_rating_review.detail.appeal.review': 'Appeal against this review',
  'agent_rating_review.detail.reply': 'Reply to this review',
  'agent_rating_review.detail.your_reply': 'Your reply',

  'agent_rating_review.rating.rate.1': 'Not rated',
  'agent_rating_review.rating.rate.2': 'Poor',
  'agent_rating_review.rating.rate.3': 'Fair',
  'agent_rating_review.rating.rate.4': 'Good',
  'agent_rating_review.rating.rate.5': 'Very good',
  'agent_rating_review.rating.rate.6': 'Excellent',

  'agent_rating_review.appeal.status.1': 'Shown on your profile <b>{date}</b>',
  'agent_rating_review.appeal.status.2': 'Not approved by our moderators <b>{date}</b>',
  'agent_rating_review.appeal.status.3': 'You appealed, and we are looking into it <b>{date}</b>',
  'agent_rating_review.appeal.status.4': 'After your appeal: not shown on your profile <b>{date}</b>',
  'agent_rating_review.appeal.status.5': 'After your appeal: shown on your profile <b>{date}</b>',

  'agent_rating_review.reply.title': 'Your reply',
  'agent_rating_review.reply.input_label': 'Your reply',
  'agent_rating_review.reply.guidance_text':
    'Everyone who reads the review will see your reply. Thank the client, stay friendly, and leave out private details.',
  'agent_rating_review.reply.submitted.title': 'Your reply has been submitted',
  'agent_rating_review.reply.submitted.desc': 'It appears below the review. Thank you for replying to your client.',
  'agent_rating_review.reply.no_submitted.title': 'Your reply couldn’t be confirmed',
  'agent_rating_review.reply.no_submitted.desc':
    'What you wrote is still here. Check it and your connection, then submit it again.',
  'agent_rating_review.reply.answered.title': 'You’ve already replied to this review',
  'agent_rating_review.reply.answered.desc':
    'You can reply to a review once, and your first reply is shown below it. This one wasn’t added.',
  'agent_rating_review.reply.submit_reply_again': 'Submit the reply again',

  'agent_rating_review.appeal.title': 'Your appeal',
  'agent_rating_review.appeal.input_label': 'Your reasons',
  'agent_rating_review.appeal.guidance_text':
    'Tell our moderators why this review should be looked at again. Only they read it. You can appeal once.',
  'agent_rating_review.appeal.submitted.title': 'Your appeal has been submitted',
  'agent_rating_review.appeal.submitted.desc':
    'Our moderators will look into it. You’ll see the outcome on the review.',
  'agent_rating_review.appeal.no_submitted.title': 'Your appeal couldn’t be confirmed',
  'agent_rating_review.appeal.no_submitted.desc':
    'What you wrote is still here. Check it and your connection, then submit it again.',
  'agent_rating_review.appeal.answered.title': 'You’ve already appealed against this review',
  'agent_rating_review.appeal.answered.desc':
    'You can appeal against a review once, and our moderators have your first appeal. This one wasn’t added.',
  'agent_rating_review.appeal.submit_reply_again': 'Submit the appeal again',
  'agent_rating_review.back_to_review': 'Back to the review',

  'agent_rating_review.onboarding.title_1': 'Ratings and reviews',
  'agent_rating_review.onboarding.desc_1':
    'Clients rate your service. Good ratings on your profile bring in new clients.',
  'agent_rating_review.onboarding.title_2': 'Read what clients say',
  'agent_rating_review.onboarding.desc_2': 'All your reviews are in one place, and you can reply to each of them.',
  'agent_rating_review.onboarding.title_3': 'Appeal if something is wrong',
  'agent_rating_review.onboarding.desc_3':
    'Is a review unfair, or meant for somebody else? Tell our moderators, and follow the outcome.'
} as const
