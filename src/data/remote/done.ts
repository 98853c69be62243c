import { Failure } from './failure'
import type { SuccessResponse } from './reply'

/** For replies that may come as a success and still say in their code that nothing was done. */
export async function done(reply: Promise<SuccessResponse>) {
  const answer = await reply
  if (answer.code !== 200) throw new Failure(answer.msg ?? 'Có lỗi xảy ra')
  return answer
}
