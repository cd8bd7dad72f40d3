import { useStore } from '../../stores/StoreProvider'

/** Whether listings are promoted with ad credits, and not with prime credits. */
export const useAdCreditsFlag = (): boolean => Boolean(useStore().features.data['promoted-listing-adcredits'])
