import { observer } from 'mobx-react-lite'

export const UnitInsightMainScreen = observer(() => null)
