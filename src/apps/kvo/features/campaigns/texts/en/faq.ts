import { faqTexts } from '../faqTexts'

const paidWith = (credits: string): [string, string][] => [
  [
    'What is a promoted listing?',
    `A listing that appears more often, and higher up, when buyers search in its area. You pay for it with ${credits}.`
  ],
  [
    'What does it cost?',
    `You choose a daily budget. It’s taken from your ${credits}:\n● for the first day when the campaign starts\n● for each further day when that day begins`
  ],
  [
    'What happens when I run out of credits?',
    `The campaign pauses, but your listing stays online. It resumes once you have ${credits} again. If that takes too long, it ends early.`
  ],
  [
    'Can I change a running campaign?',
    'Yes, at any time. Open the campaign’s report and tap “Edit campaign”. A new budget applies from the next day.'
  ],
  [
    'When does a campaign end?',
    'After its last day. It ends earlier when:\n● the listing expires or is taken down\n● the listing becomes another one, such as a rental\n● it waits too long for credits'
  ]
]

export const faq = {
  'promote_listing.faq.title': 'FAQs',
  ...faqTexts('', paidWith('prime credits')),
  ...faqTexts('.ac', paidWith('ad credits'))
} as const
