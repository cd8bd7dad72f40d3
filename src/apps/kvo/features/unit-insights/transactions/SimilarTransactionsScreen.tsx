import { observer } from 'mobx-react-lite'

export const SimilarTransactionsScreen = observer(() => null)
