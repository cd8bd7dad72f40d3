import { useStore } from '../../../stores/StoreProvider'

/** Returns whether to show Zephra Pro, Boost and reposts separately. The component has to be an observer. */
export const useSeparateProducts = () => useStore().features.data['lpi-v2-zephra-pro-repost'] === true
