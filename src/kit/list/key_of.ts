/** What two copies of one record have in common. */
export const keyOf = (row: unknown) => (row as { id?: string | number | null } | null | undefined)?.id
