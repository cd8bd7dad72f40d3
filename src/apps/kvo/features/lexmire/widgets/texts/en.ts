/**
 * English texts for the header, error view, promo carousel, home equity widget and FAQ, looked up
 * by id through formatMessage. Words in braces are placeholders, and their names must match the
 * values passed in, such as floor and name in HEGWidgetTabsContent. The condo, landed and HDB
 * labels do more than show on tabs: HEGWidget matches them, ignoring case, with the property type
 * of the data, so a reworded label would leave its tab empty. The form text is the link inside a
 * sentence, between the third and fourth paragraph texts of question 4, so these three must read
 * well together.
 */
export const en = {
  'lexmire.header_title': 'Lexmire',
  'lexmire.header_subtitle': 'Property market data',
  'lexmire.open_home': 'Open Lexmire in the browser',
  'lexmire.open_help': 'Help about Lexmire',
  'lexmire.error': 'Lexmire could not be opened. Check your connection and try again.',
  'lexmire.refresh': 'Refresh',

  'lexmire.promo_1_title': 'Get started with Lexmire',
  'lexmire.promo_1_description': 'See how other agents prepare a pitch with prices, demand and rental yields.',
  'lexmire.promo_1_link': 'Read the guide',
  'lexmire.promo_2_title': 'Find owners who may sell',
  'lexmire.promo_2_description': 'Scoutvale ranks homes by what their owners would gain today.',
  'lexmire.promo_2_link': 'See how it works',

  'lexmire.heg_title': 'Home equity gain',
  'lexmire.heg_description': 'Yearly gain per square foot since the last sale',
  'lexmire.condo': 'Condo',
  'lexmire.landed': 'Landed',
  'lexmire.HDB': 'HDB',
  'lexmire.top_gains_from': 'Top gains from {name}',
  'lexmire.floor': 'Floor {floor}',
  'lexmire.see_full_rank_list': 'See full rank list',

  'lexmire.faq': 'Frequently asked questions',
  'lexmire.faq_1_question': 'What is Lexmire?',
  'lexmire.faq_1_answer':
    'Lexmire is a website with market data for property agents in Singapore. It shows what homes sell and rent for, what buyers look for, and which owners may be ready to sell.',
  'lexmire.faq_2_question': 'What can I do with its modules?',
  'lexmire.faq_2_answer': 'Each module answers one question about the market. With them, you can:',
  'lexmire.faq_2_list_1': 'back your asking price with recent transactions',
  'lexmire.faq_2_list_2': 'find projects with many buyers and few listings',
  'lexmire.faq_2_list_3': 'reach owners who would gain from a sale',
  'lexmire.faq_3_question': 'How do I open a module that I have subscribed to?',
  'lexmire.faq_3_answer':
    'Press it under your subscribed modules. It opens in your browser, where you are signed in already.',
  'lexmire.faq_4_question': 'Can my whole team subscribe?',
  'lexmire.faq_4_answer': 'Yes, with an enterprise subscription.',
  'lexmire.faq_4_paragraph_1': 'It gives every agent of your team the same modules, on one invoice.',
  'lexmire.faq_4_paragraph_2': 'The price depends on the modules and on the size of your team.',
  'lexmire.faq_4_paragraph_3': 'Fill in this',
  'lexmire.form': 'form',
  'lexmire.faq_4_paragraph_4': 'and we will call you back.'
}
