/** The phone is set to show less motion. */
export const isCalm = () => matchMedia('(prefers-reduced-motion: reduce)').matches
