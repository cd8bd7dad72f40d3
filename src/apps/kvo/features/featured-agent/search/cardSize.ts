interface CardSize {
  width: number
  separatorWidth: number
  cardsCount: number
}

const [margins, smallestWidth, fewestCards] = [32, 170, 2]

/** Returns how many cards fit side by side, and their width. */
export function getCardSize(deviceWidth: number): CardSize {
  const available = deviceWidth - margins
  const cardsCount = Math.max(fewestCards, Math.floor(available / smallestWidth))
  const separatorWidth = cardsCount < 4 ? 8 : 16
  return { cardsCount, separatorWidth, width: Math.floor((available - separatorWidth * (cardsCount - 1)) / cardsCount) }
}
