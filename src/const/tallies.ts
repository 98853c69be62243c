/** What goes up and down by itself. */
const tallies =
  /^(updatedAt|sold|viewCount|numberCalls|totalViews|totalPost\w*|avgMinutes\w*|balanceAccount|accountBalance|goldenCoin|silverCoin)$/

const textOf = (record: unknown) => JSON.stringify(record, (key, value) => (tallies.test(key) ? undefined : value))

/** Whether two copies of a record say the same to whoever decides about it. */
export const isSame = (one: unknown, other: unknown) => textOf(one) === textOf(other)
