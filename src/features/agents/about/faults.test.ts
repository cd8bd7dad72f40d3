import { profileScenario } from '@sandbox/testing/openProfileApp'
import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { updateHdbEstatesAtoms, updateRegionsAtoms } from '../areas/operatesInAtoms'
import { saveAboutDetailsAtoms } from './editing/saveAboutDetailsAtoms'

const links = {
  website: 'https://mine.example',
  facebookLink: '',
  instagramLink: 'https://www.instagram.com/mine',
  linkedinLink: '',
  tiktokLink: '',
  youtubeLink: ''
}

testWithFaults(
  'description',
  profileScenario(
    ({ send }) => send(saveAboutDetailsAtoms, { aboutYou: 'Flats and houses' }),
    ['PATCH /marketplace-bff/bff/agent-profile/update #1: done, but not answered']
  )
)

testWithFaults(
  'links',
  profileScenario(
    ({ send }) => send(saveAboutDetailsAtoms, { socialProfiles: links }),
    ['GET /marketplace-bff/bff/agent-profile #1: answered with {}']
  )
)

testWithFaults(
  'languages',
  profileScenario(
    ({ send }) => send(saveAboutDetailsAtoms, { languageIds: [1, 4] }),
    ['PATCH /marketplace-bff/bff/agent-profile/update #1: done, but not answered']
  )
)

testWithFaults(
  'regions',
  profileScenario(
    ({ send }) => send(updateRegionsAtoms, { regionCodes: ['B', 'C'] }),
    ['PUT /marketplace-bff/bff/agent/agent-profile/operated-areas #1: done, but not answered']
  )
)

testWithFaults(
  'estates',
  profileScenario(
    ({ send, found }) => send(updateHdbEstatesAtoms, { hdbEstatesCodes: [found.operatesIn!.hdbEstates![0]!.code] }),
    ['PUT /marketplace-bff/bff/agent/agent-profile/hdb-estates #1: answered with {}'],
    {
      shown: ({ shown }) => shown()?.operatesIn?.hdbEstates?.map(({ code }) => code)
    }
  )
)
