type FaqId<Suffix extends string> = `promote_listing.faq.general.${1 | 2 | 3 | 4 | 5}.${'question' | 'answer'}${Suffix}`

/** Returns the FAQ texts for one type of credits. The suffix `.ac` stands for ad credits. */
export function faqTexts<Suffix extends '' | '.ac'>(suffix: Suffix, pairs: [question: string, answer: string][]) {
  const entries = pairs.flatMap(([question, answer], index) => [
    [`promote_listing.faq.general.${index + 1}.question${suffix}`, question],
    [`promote_listing.faq.general.${index + 1}.answer${suffix}`, answer]
  ])
  return Object.fromEntries(entries) as Record<FaqId<Suffix>, string>
}
