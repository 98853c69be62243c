/** A database may never answer; nobody waits for it longer than this. */
const PATIENCE = 4000

export const inTime = <T>(answer: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    setTimeout(() => reject(new Error('The database does not answer')), PATIENCE)
    answer.then(resolve, reject)
  })

export const done = <T>(request: IDBRequest<T>) =>
  inTime(
    new Promise<T>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result)
      request.onerror = () => reject(request.error)
    }),
  )
