const picture = (drawing: string) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">${drawing}</svg>`
  )}`

const skin = '#F2C9A8'
const shade = '#E0AF8A'
const head = `<path fill="${shade}" d="M50 66h20v22a10 10 0 0 1-20 0z"/><ellipse cx="60" cy="52" rx="19" ry="23" fill="${skin}"/>`
const shoulders = (colour: string) =>
  `<path fill="${colour}" d="M18 120c0-22 14-34 32-36 4 7 16 7 20 0 18 2 32 14 32 36z"/>`

export const AvatarMaleDefaultImage = picture(
  `<path fill="#DDECFF" d="M0 0h120v120H0z"/>${head}${shoulders('#0C59BC')}
  <path fill="#fff" d="M50 84l10 14 10-14 5 2-9 20-6-8-6 8-9-20z"/><path fill="#001A5C" d="M57 98h6l4 22H53z"/>
  <path fill="#3E2A20" d="M40 52c-4-20 6-30 21-30 14 0 23 10 19 30-3-4-4-8-5-13-10 3-21 2-28-1-4 4-5 9-7 14z"/>`
)

export const AvatarFemaleDefaultImage = picture(
  `<path fill="#FFEEE5" d="M0 0h120v120H0z"/>
  <path fill="#3E2A20" d="M60 20c-19 0-27 14-27 32 0 16-2 28-7 38 10 6 58 6 68 0-5-10-7-22-7-38 0-18-8-32-27-32z"/>
  ${head}${shoulders('#CC4100')}<path fill="${skin}" d="M50 83c2 12 18 12 20 0l3 1c-2 18-24 18-26 0z"/>
  <path fill="#3E2A20" d="M40 54c-3-20 6-29 20-29s23 9 20 29c-3-8-8-14-14-18-6 7-15 9-21 9-3 2-4 5-5 9z"/>`
)

export const AvatarNeutralDefaultImage = picture(
  `<path fill="#EFF1F5" d="M0 0h120v120H0z"/><ellipse cx="60" cy="48" rx="21" ry="24" fill="#A7B0B8"/>
  <path fill="#A7B0B8" d="M16 120c0-26 18-40 44-40s44 14 44 40z"/>`
)

export function defaultPicture(gender: string) {
  if (gender === 'male') return AvatarMaleDefaultImage
  return gender === 'female' ? AvatarFemaleDefaultImage : AvatarNeutralDefaultImage
}
