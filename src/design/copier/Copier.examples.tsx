import { examples } from '../catalogue/Examples'
import * as core from '../packages/core/Copier'

export default examples('Copier', { core }, ({ Copier }) => ({
  'A short identifier': <Copier title="Ray ID" id="8f2c1a9be7d04e11-SIN" />,
  'A long identifier': <Copier title="Event ID" id={'b7d1f0c24a9e4d6f8c3e5a7b9d0f1e2c'.repeat(3)} />
}))
