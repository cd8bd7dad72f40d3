import type { PitchCount, SellerPitch } from '@service/agent-ai-products/AgentAiProductsApi'
import { createPerWorld } from '../createPerWorld'
import type { Agent } from '../data/types'
import { service } from '../service'

const maxPitches = 5

/** How many pitches were generated for each agent. */
const pitchCounts = createPerWorld(() => new Map<number, number>())

export const agentAiProducts = service()

agentAiProducts.get('/v1/pitch-generator/count', c => {
  const { world, agent } = c.var
  return c.json(countAfter(pitchCounts(world).get(agent.id) ?? 0))
})

agentAiProducts.get('/v1/pitch-generator/generate', c => {
  const { world, agent } = c.var
  const before = pitchCounts(world).get(agent.id) ?? 0
  if (before >= maxPitches) {
    return c.json({ ...countAfter(before), error: 'You have used all your generated pitches' } satisfies SellerPitch)
  }
  pitchCounts(world).set(agent.id, before + 1)
  const pitches = agent.country === 'th' ? thaiPitches : englishPitches
  const output = pitches[before % pitches.length]!(agent)
  return c.json({ ...countAfter(before + 1), pitchData: { output } } satisfies SellerPitch)
})

const countAfter = (count: number): PitchCount => ({
  remainingPitchCount: maxPitches - count,
  isLimitReached: count >= maxPitches
})

// A pitch has at most 90 characters.
const englishPitches: ((agent: Agent) => string)[] = [
  ({ firstName }) => `Thinking of selling? ${firstName} finds the right buyer at the right price.`,
  () => 'Know what your home is worth today. Ask me for a free, no-obligation valuation.',
  ({ firstName }) => `Sell with ${firstName}: honest advice, strong marketing and no surprises.`,
  () => 'Your home deserves a plan. Let me show you how I sold your neighbours’ homes.'
]
const thaiPitches: ((agent: Agent) => string)[] = [
  () => 'อยากขายบ้านหรือคอนโด? ปรึกษาฟรี ประเมินราคาให้ทันที พร้อมดูแลจนโอนกรรมสิทธิ์',
  () => 'ขายได้ราคาดี ไม่ต้องรอนาน ให้เราช่วยหาผู้ซื้อที่ใช่สำหรับบ้านของคุณ',
  () => 'รู้จักทำเล รู้ราคาตลาด พร้อมวางแผนการขายให้คุณตั้งแต่วันแรก'
]
