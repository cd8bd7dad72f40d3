import { useStore } from '../../../stores/StoreProvider'

/** Whether this agent sees Zephra Pro, Boost and reposts each with a mark of its own. For observers. */
export const useProductsApart = () => useStore().features.data['lpi-v2-zephra-pro-repost'] === true
