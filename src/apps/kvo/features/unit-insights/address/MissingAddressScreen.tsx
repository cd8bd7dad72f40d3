import { observer } from 'mobx-react-lite'

export const MissingAddressScreen = observer(() => null)
