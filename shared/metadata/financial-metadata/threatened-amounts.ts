const LATE_FEE = String.raw`(?:late|reminder|collection)(?: payment)? (?:fee|charge|penalty)`;
const ON_CONDITION = String.raw`(?:if|unless|otherwise|or else|or an?|avoid|so that)\b.*\b(?:penalty|fine|surcharge|interest|charge|costs)`;
const THREAT = new RegExp(String.raw`\b(?:${LATE_FEE}|${ON_CONDITION})\b[^.\d]{0,25}$`, 'i');

/** Longer lines are those of tables. */
const LONGEST_SENTENCE = 160;

/** Whether the figure behind these words of its sentence is owed only by somebody who pays late. */
export const isThreatened = (wordsBefore: string): boolean =>
  THREAT.test(wordsBefore.slice(-LONGEST_SENTENCE));
