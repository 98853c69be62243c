import { done } from './indexed_db'

/** Opened for each call: phones take a database away from an app that sleeps. */
async function ask<T>(mode: IDBTransactionMode, question: (files: IDBObjectStore) => IDBRequest<T>) {
  const request = indexedDB.open('files', 1)
  request.onupgradeneeded = () => request.result.createObjectStore('files')
  const database = await done(request)
  try {
    return await done(question(database.transaction('files', mode).objectStore('files')))
  } finally {
    database.close()
  }
}

/** Files that outlive the app. */
export const FileStore = {
  get: (name: string): Promise<File | undefined> => ask('readonly', files => files.get(name)),
  set: (name: string, file: File) => ask('readwrite', files => files.put(file, name)),
  delete: (name: string) => ask('readwrite', files => files.delete(name)),
  /** Those whose names begin so. */
  clear: (start: string) => ask('readwrite', files => files.delete(IDBKeyRange.bound(start, `${start}\uffff`))),
}
