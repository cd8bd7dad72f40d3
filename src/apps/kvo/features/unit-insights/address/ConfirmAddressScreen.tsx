import { observer } from 'mobx-react-lite'

export const ConfirmAddressScreen = observer(() => null)
