/**
 * A text counts as based on another one if they share a sentence of at least this many characters. Shorter sentences
 * may occur in any text.
 */
const minSentenceLength = 20

/** Returns whether a text contains another text, or one of its longer sentences. In Thai, spaces separate sentences. */
export const containsSentenceOf = (text: string, other: string) =>
  text.includes(other) ||
  other.split(/[.!?\n]\s*| (?=[ก-๛])/).some(sentence => sentence.length >= minSentenceLength && text.includes(sentence))
