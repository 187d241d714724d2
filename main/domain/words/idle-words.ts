/** Words that say nothing of what is looked for, beside those that every search leaves out. */
export const SAYS_NO_PAPER: ReadonlySet<string> = new Set(
  [
    'papers please about mentioning mention terms details information show find list retrieve for in on as but keep',
    'until ends breakdown records every each all human emergency obligations with after an before mr mrs ms',
  ]
    .join(' ')
    .split(' '),
);

/** Words that shape a question and stand in no answer. */
export const SAYS_NO_ANSWER: ReadonlySet<string> = new Set(
  [
    'much many long often soon high big there if get gets got give tell please know still also any anything happen',
    'happens does am we us they them he him his she her its their be been being about has into out up so then than just own',
  ]
    .join(' ')
    .split(' '),
);
