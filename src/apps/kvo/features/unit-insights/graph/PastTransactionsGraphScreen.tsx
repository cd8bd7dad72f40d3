import { observer } from 'mobx-react-lite'

export const PastTransactionsGraphScreen = observer(() => null)
