import { ChatGptApi } from '@service/experiment-agent/ChatGptApi'
import { ExperimentAgentModule } from '@service/experiment-agent/ExperimentAgentModule'
import { freshSandbox } from '../testing/freshSandbox'
import { signedInContainer } from '../testing/signedInContainer'

const sandbox = freshSandbox()

test('generated texts use up an attempt, and rejected requests don’t', async () => {
  const api = signedInContainer(sandbox(), 'agent.th@example.com', ExperimentAgentModule).get(ChatGptApi)
  const { id } = sandbox().signIn('agent.th@example.com').agent
  const request = { address: '', amenities: 'school', diversityFriendly: false, selectedFeatures: [] }
  const { totalAttempts } = await api.getAttemptDetail(id)
  for (let left = totalAttempts - 1; left >= 0; left -= 1) {
    const { headline, remainingAttempts } = await api.generateDescription(request, id)
    expect([headline, remainingAttempts]).toEqual([expect.stringMatching(/[\u0E00-\u0E7F]/), left])
  }
  await expect(api.generateDescription(request, id)).rejects.toMatchObject({ response: { status: 429 } })
  expect(await api.getAttemptDetail(id)).toEqual({ remainingAttempts: 0, totalAttempts })
})
