import { expect, test } from 'vitest'
import { Failure, LostReply } from './failure'
import { Added } from './once'

/** A back-end that may lose its replies, and for a while not answer at all. */
function shop() {
  const orders: { id: number; money?: number }[] = [{ id: 7 }]
  const line = { losesReplies: false, isDown: false }
  const newest = async () => {
    if (line.isDown) throw new LostReply('Mất mạng')
    return orders.at(-1)
  }
  const add = async () => {
    const order = { id: orders.at(-1)!.id + 1 }
    orders.push(order)
    if (line.losesReplies) {
      line.isDown = true
      throw new LostReply('Mất mạng')
    }
    return order
  }
  return { orders, line, add, added: new Added(newest) }
}

test('a reply that was lost is found at the next try, and nothing is added twice', async () => {
  const { orders, line, add, added } = shop()
  line.losesReplies = true
  await expect(added.once(add)).rejects.toThrow('Mất mạng')
  line.isDown = line.losesReplies = false
  expect(await added.once(add)).toEqual({ id: 8 })
  expect(orders).toHaveLength(2)
  expect(await added.once(add)).toEqual({ id: 9 })
})

test('what was changed between two tries is not lost with the reply', async () => {
  const { orders, line, add, added } = shop()
  line.losesReplies = true
  await expect(added.once(add)).rejects.toThrow('Mất mạng')
  line.isDown = line.losesReplies = false
  const refuse = () => Promise.reject(new Failure('Số tài khoản không hợp lệ'))
  await expect(added.once(add, refuse)).rejects.toThrow('Số tài khoản')
  const update = async ({ id }: { id: number }) => orders.splice(1, 1, { id, money: 5 })
  expect(await added.once(add, update)).toEqual({ id: 8, money: 5 })
})

test('a refusal is none of it: the next try adds', async () => {
  const { orders, add, added } = shop()
  await expect(added.once(() => Promise.reject(new Failure('Mã OTP không đúng')))).rejects.toThrow('Mã OTP')
  orders.push({ id: 8 }) // by another phone
  expect(await added.once(add)).toEqual({ id: 9 })
})
