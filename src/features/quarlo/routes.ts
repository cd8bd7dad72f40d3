import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

export type QuarloRoutes = { QuarloHome: undefined; QuarloProjects: undefined; QuarloTransactions: undefined }

export type QuarloNavigation = NativeStackNavigationProp<QuarloRoutes>
