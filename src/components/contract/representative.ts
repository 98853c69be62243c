import type { Contract } from '~/model/contract'

/** The renter who speaks and pays for all of them. */
export const representativeOf = ({ listRenter }: Pick<Contract, 'listRenter'>) => listRenter?.find(renter => renter.isRepresent)
