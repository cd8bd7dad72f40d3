/*
 * Puts together the translated questions and answers that Faq renders, in the order of the
 * returned array. Besides its answer, an entry can have bullet points or paragraphs, and a
 * paragraph can contain links.
 */
import { serviceAddress, settings } from '@platform/build/settings'
import { useLocalize } from '../../../base/contexts/useLocalize'

/** Texts and links that form one paragraph. */
export type Paragraph = (string | { text: string; link: string })[]

export interface FaqEntry {
  question: string
  answer: string
  list?: string[]
  paragraphs?: Paragraph[]
}

/**
 * Starts with a slash because it is appended directly to the base address.
 */
const supportForm = '/support/tickets/new?ticket_form=enterprise_subscription'

export function useFaqContent(): FaqEntry[] {
  const { formatMessage } = useLocalize()
  // The help centre stands in when no support desk is set, including when the setting is an empty
  // string.
  const link = (settings.supportDesk || serviceAddress('help-centre')) + supportForm
  // Passages are rendered back to back, so the spaces around the link are passages of their own;
  // without them, the link would stick to its neighbours.
  return [
    {
      question: formatMessage({ id: 'lexmire.faq_1_question' }),
      answer: formatMessage({ id: 'lexmire.faq_1_answer' })
    },
    {
      question: formatMessage({ id: 'lexmire.faq_2_question' }),
      answer: formatMessage({ id: 'lexmire.faq_2_answer' }),
      list: [
        formatMessage({ id: 'lexmire.faq_2_list_1' }),
        formatMessage({ id: 'lexmire.faq_2_list_2' }),
        formatMessage({ id: 'lexmire.faq_2_list_3' })
      ]
    },
    {
      question: formatMessage({ id: 'lexmire.faq_3_question' }),
      answer: formatMessage({ id: 'lexmire.faq_3_answer' })
    },
    {
      question: formatMessage({ id: 'lexmire.faq_4_question' }),
      answer: formatMessage({ id: 'lexmire.faq_4_answer' }),
      paragraphs: [
        [formatMessage({ id: 'lexmire.faq_4_paragraph_1' })],
        [formatMessage({ id: 'lexmire.faq_4_paragraph_2' })],
        [
          formatMessage({ id: 'lexmire.faq_4_paragraph_3' }),
          ' ',
          { text: formatMessage({ id: 'lexmire.form' }), link },
          ' ',
          formatMessage({ id: 'lexmire.faq_4_paragraph_4' })
        ]
      ]
    }
  ]
}
