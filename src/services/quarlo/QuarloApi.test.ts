import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { QuarloApi } from './QuarloApi'
import { QuarloApiModule } from './QuarloApiModule'

const sandbox = freshSandbox()

test('a refused query fails with the service’s own reason', async () => {
  const quarlo = signedInContainer(sandbox(), 'agent.my@example.com', QuarloApiModule).get(QuarloApi)
  await expect(quarlo.graphql('v2/graphql', '{ gardenGnomes { id } }', {})).rejects.toThrow(
    'Cannot query field "gardenGnomes"'
  )
})
