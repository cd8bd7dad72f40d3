import { observer } from 'mobx-react-lite'

export const ProjectDetailsScreen = observer(() => null)
