import { COUNTRY, Countries } from '../../base/constants/build'

const isAvailableLeadManagement = Object.values(Countries).includes(COUNTRY)

export const useIsAvailableLeadManagement = () => ({ isAvailableLeadManagement })
