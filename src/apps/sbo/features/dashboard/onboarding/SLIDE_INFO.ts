import { translate } from '../../../base/texts/translate'

export interface Slide {
  id: number
  image: number
  title: string
  description: string
  actionTitle: string
  backTitle?: string
}

/** Returns the slides about the new credit prices. */
export const SLIDE_INFO = (): Slide[] => [
  {
    id: 1,
    image: require('./pictures/prices.svg'),
    title: translate('on_boarding_quendle_repricing_slide_1_title'),
    description: translate('on_boarding_quendle_repricing_slide_1_desc'),
    actionTitle: translate('on_boarding_cta_next')
  },
  {
    id: 2,
    image: require('./pictures/cost.svg'),
    title: translate('on_boarding_quendle_repricing_slide_2_title'),
    description: translate('on_boarding_quendle_repricing_slide_2_desc'),
    actionTitle: translate('on_boarding_cta_next'),
    backTitle: translate('on_boarding_cta_back')
  },
  {
    id: 3,
    image: require('./pictures/balance.svg'),
    title: translate('on_boarding_quendle_repricing_slide_3_title'),
    description: translate('on_boarding_quendle_repricing_slide_3_desc'),
    actionTitle: translate('on_boarding_cta_get_started'),
    backTitle: translate('on_boarding_cta_back')
  }
]
