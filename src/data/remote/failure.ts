/** A request that failed, with the text that its user sees. */
export class Failure extends Error {}
