import { extractTiktokVideoId } from '../views/media'
import {
  getFloorplansUploadCardState,
  getImagesUploadCardState,
  getVideosUploadCardState,
  getVirtualToursUploadCardState
} from './cardStates'
import { getCanNudgeForAiVideo } from './getCanNudgeForAiVideo'
import { uploadCards } from './texts/en'

const translate = (key: keyof typeof uploadCards, values: Record<string, unknown> = {}) =>
  uploadCards[key].replace(/{{(\w+)}}/g, (_, name) => String(values[name]))

const agent = { accountType: 'NORMAL' }
const draft = { statusCode: 'DRAFT', primaryDescriptionText: 'x'.repeat(600), propertySubType: 'CONDO' }

it.each([
  [0, 0, 'At least 3 required', 'IDLE'],
  [1, 0, '1 photo added', 'SUCCESS'],
  [10, 0, '10 photos added', 'SUCCESS'],
  [10, 2, { added: '8 photos added', suspended: '2 photos suspended' }, 'ERROR'],
  [2, 1, { added: '1 photo added', suspended: '1 photo suspended' }, 'ERROR'],
  [2, 2, '2 photos suspended', 'ERROR']
])('%i photos, %i of them suspended', (added, suspended, subHeading, status) =>
  expect(getImagesUploadCardState(added, suspended, 3, translate)).toEqual({ subHeading, status })
)

it.each([
  [[3, 1, 5, 1], '1 floor plan suspended', 'ERROR'],
  [[1, 2, 5, 0], '3 floor plans added', 'SUCCESS'],
  [[0, 0, 3, 0], '3 in our library', 'IDLE'],
  [[0, 0, 0, 0], 'Show buyers the layout', 'IDLE']
] as const)('floor plans %j', ([own, picked, available, suspended], subHeading, status) =>
  expect(getFloorplansUploadCardState(own, picked, available, suspended, translate)).toEqual({ subHeading, status })
)

it.each([
  [2, 0, true, true, '2 videos added (AI video on its way)', 'SUCCESS'],
  [2, 0, false, true, '2 videos added', 'SUCCESS'],
  [0, 0, true, true, 'Your AI video is on its way', 'IDLE'],
  [0, 5, false, true, 'Get a free AI video from your photos', 'IDLE'],
  [0, 4, false, true, 'Add 5 photos for a free AI video', 'IDLE'],
  [0, 5, false, false, 'Upload or link a video', 'IDLE']
])('%i videos, %i photos, an AI video requested: %s, offered: %s', (videos, photos, intent, offer, text, status) => {
  const suspended = { statusCode: 'SUSP' }
  const media = [suspended, ...Array.from({ length: photos }, () => ({ statusCode: 'ACT' }))]
  const state = getVideosUploadCardState(Array(videos).fill({}), media, intent, translate, agent, draft, offer)
  expect(state).toEqual({ subHeading: text, status })
})

it('an AI video that has arrived is no longer announced', () => {
  const videos = [{ type: 'AI_VIDEO' }]
  expect(getVideosUploadCardState(videos, [], true, translate, agent, draft, true).subHeading).toBe('1 video added')
})

it('counts virtual tours', () => {
  expect(getVirtualToursUploadCardState(0, translate).status).toBe('IDLE')
  expect(getVirtualToursUploadCardState(2, translate)).toEqual({
    subHeading: '2 virtual tours added',
    status: 'SUCCESS'
  })
})

it.each([
  ['for a described flat', agent, draft, true],
  ['before the agent is known', undefined, draft, false],
  ['to a company', { accountType: 'CORPORATE' }, draft, false],
  ['for a live listing', agent, { ...draft, statusCode: 'ACT' }, false],
  ['for 599 characters', agent, { ...draft, primaryDescriptionText: 'x'.repeat(599) }, false],
  ['for land', agent, { ...draft, propertySubType: 'RLAND' }, false]
])('an AI video %s', (_, who, what, isOffered) => expect(getCanNudgeForAiVideo(who, what, true)).toBe(isOffered))

it.each([
  ['<iframe src="https://www.tiktok.com/embed/v3/72123"></iframe>', '72123'],
  ['https://www.tiktok.com/@agent.sg/video/72124?lang=en', '72124'],
  ['http://www.tiktok.com/player/v1/72125', '72125'],
  ['https://tiktok.com/@agent.sg/video/72124', null],
  ['https://www.youtube.com/embed/72126', null]
])('%s contains the TikTok video %s', (text, id) => expect(extractTiktokVideoId(text)).toBe(id))
