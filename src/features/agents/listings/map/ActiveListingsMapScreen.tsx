import { ActiveListingsMap } from './ActiveListingsMap'

export const ActiveListingsMapScreen = () => <ActiveListingsMap />
