import type { AgentProfile } from '@core/agent-profile/AgentProfile'
import { html } from 'hono/html'
import { districtsOf } from './catalogue'

const labels = {
  en: { areas: 'Works in', districts: 'districts', languages: 'Speaks', highlighted: 'Highlighted listings' },
  th: { areas: 'พื้นที่ดูแล', districts: 'เขต', languages: 'ภาษา', highlighted: 'ประกาศแนะนำ' }
}

const links = ['website', 'youtubeLink', 'instagramLink', 'tiktokLink', 'facebookLink', 'linkedinLink'] as const

/** Renders an agent's public page on a marketplace. */
export function agentPage(profile: AgentProfile, language: 'en' | 'th') {
  const text = labels[language]
  const {
    agent,
    agency,
    agentLanguages = [],
    operatesIn,
    sellerPitch,
    socialProfile,
    highlightedListings = []
  } = profile
  const addresses = links.flatMap(link => {
    const address = socialProfile?.[link]
    return address && /^https?:/.test(address) ? [address] : []
  })
  const areas = [
    ...(operatesIn?.regions ?? []).map(({ code }) => `${text.districts} ${districtsOf(code)}`),
    ...(operatesIn?.hdbEstates ?? []).map(({ description }) => description)
  ]
  return html`<h1>${agent.firstName} ${agent.lastName}</h1>
    <p class="type">${[agent.jobTitle, agency.name].filter(Boolean).join(' · ')}</p>
    ${sellerPitch?.isSellerProfileEnabled ? html`<h2>${sellerPitch.sellerProfileText}</h2>` : ''}
    <p style="white-space: pre-line">${agent.aboutYou}</p>
    <p>${text.languages}: ${agentLanguages.map(({ language }) => language).join(', ')}</p>
    ${areas.length > 0 ? html`<p>${text.areas}: ${areas.join(', ')}</p>` : ''}
    ${addresses.map(address => html`<p><a href="${address}">${address}</a></p>`)}
    ${highlightedListings.length > 0 ? html`<h2>${text.highlighted}</h2>` : ''}
    ${highlightedListings.map(({ name, urls }) => html`<p><a href="${urls.listing.mobile}">${name}</a></p>`)}`
}
