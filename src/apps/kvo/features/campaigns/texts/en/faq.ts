import { faqTexts } from '../faqTexts'

const paidWith = (credits: string): [string, string][] => [
  [
    'What is a promoted listing?',
    `A listing that appears more often, and higher up, when buyers search in its area. You pay for it with ${credits}.`
  ],
  [
    'What does it cost?',
    `You choose a budget for each day. It is taken from your ${credits}:\n● for the first day when the campaign starts\n● for each further day when that day begins`
  ],
  [
    'What happens when I run out of credits?',
    `The campaign pauses, and your listing stays online without it. It goes on once you have ${credits} again. If that takes too long, it ends early.`
  ],
  [
    'Can I change a running campaign?',
    'Yes, at any time. Open the campaign’s report and press “Change the campaign”. A new budget counts from the next day.'
  ],
  [
    'When does a campaign end?',
    'After its last day. It ends earlier when:\n● the listing expires or is taken down\n● the listing becomes another one, such as a rental\n● it has to wait for credits too long'
  ]
]

export const faq = {
  'promote_listing.faq.title': 'FAQs',
  ...faqTexts('', paidWith('prime credits')),
  ...faqTexts('.ac', paidWith('ad credits'))
} as const
