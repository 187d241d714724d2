/** A day by which something costs the reader money or a right. */
export interface LastDay {
  /** An ISO date. */
  readonly value: string;
  /** The sentences around it, with the day in ISO form. */
  readonly evidence: string;
  /** The words that say it, as they are printed. */
  readonly quote: string;
  /** What is to be paid by then, where the sums of all parts prove it. */
  readonly part?: number;
  /** Surely a bill's own day, which may only be paid or void: it is asked about also where something else surely ends. */
  readonly isOfBill?: boolean;
  /** Where it is doubtful, the line by which the money came, goes by itself or isn't wanted, as people are shown it. */
  readonly inVainBy?: string;
  /** How likely it is one. */
  readonly confidence: number;
  /** It rings, and is to be compared with the paper. */
  readonly isDoubtful: boolean;
}

/** What a paper's dates ask of its reader. */
export interface LastDays {
  /** By then the reader must have paid, or money is taken. */
  readonly pay: LastDay | null;
  /** The same, also where nothing is owed any more. */
  readonly namedToPay: LastDay | null;
  /** Then something runs out that the reader has. */
  readonly ends: LastDay | null;
  /** By then the reader must cancel what is renewed otherwise. */
  readonly cancel: LastDay | null;
  /** Then the reader is to be somewhere, or else has to answer at the latest. It doesn't ring. */
  readonly event: LastDay | null;
  /** By then the reader has to answer, where `event` is another day. */
  readonly answer: LastDay | null;
  /** Dates that the paper prints, and nowhere as one on which anything ends or must be paid. */
  readonly idle: readonly string[];
}
