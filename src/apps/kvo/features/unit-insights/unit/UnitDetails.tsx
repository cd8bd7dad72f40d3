import { observer } from 'mobx-react-lite'

export const UnitDetails = observer(() => null)
