import { observable, toJS } from 'mobx'

/** A copy of a record to edit: whoever leaves without saving has changed nothing. */
export const draftOf = <T extends object>(record: T): T => observable(toJS(record))
