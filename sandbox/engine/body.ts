/*
 * Reads the body of a request into one Values object, whether it comes as JSON or as a form.
 * readBody chooses by the content type: a form is streamed through busboy into text fields and at
 * most one SentFile, while anything else is collected, freed of hosts in picture addresses and
 * parsed as JSON. Input that cannot be read ends in a refusal either way.
 */
import type { IncomingMessage } from 'node:http'
import busboy from 'busboy'
import { withoutHost } from './addresses'
import { refuse } from './refusal'
import type { Values } from './store'

const JSON_LIMIT = 2 * 1024 * 1024
const FILE_LIMIT = 100 * 1024 * 1024

/** A file as it came in a form. Its name and declared type are the sender's word and are not kept. */
export class SentFile {
  constructor(
    readonly bytes: Buffer,
    readonly isTooLarge: boolean,
  ) {}
}

export async function readBody(request: IncomingMessage): Promise<Values> {
  if (/^multipart\/form-data/i.test(request.headers['content-type'] ?? '')) return readForm(request)
  const chunks: Buffer[] = []
  let size = 0
  for await (const chunk of request) {
    // Past the limit the chunks are still counted but no longer kept, so an oversized body is read
    // to its end without filling the memory.
    size += chunk.length
    if (size <= JSON_LIMIT) chunks.push(chunk)
  }
  if (size > JSON_LIMIT) refuse('Dữ liệu gửi lên quá lớn')
  const text = Buffer.concat(chunks).toString()
  if (!text) return {}
  const body = parse(withoutHost(text))
  return typeof body === 'object' && body !== null && !Array.isArray(body) ? body : refuse('Dữ liệu gửi lên không hợp lệ')
}

function parse(text: string) {
  try {
    return JSON.parse(text)
  } catch {
    return refuse('Dữ liệu gửi lên không hợp lệ')
  }
}

function readForm(request: IncomingMessage): Promise<Values> {
  return new Promise((resolve, reject) => {
    const values: Values = {}
    const fail = () => {
      // Lets the rest of the request flow off unread. The error below never reaches the user, as
      // the catch at the end turns it into a refusal.
      request.resume()
      reject(new Error('unreadable form'))
    }
    try {
      const form = busboy({ headers: request.headers, limits: { files: 1, fileSize: FILE_LIMIT, fields: 20, fieldSize: 10_000 } })
      form.on('field', (name, value) => {
        values[name] = value
      })
      form.on('file', (name, stream) => {
        const chunks: Buffer[] = []
        stream.on('data', chunk => chunks.push(chunk))
        stream.on('error', fail)
        stream.on('end', () => {
          // Busboy cuts a file off at the limit and marks the stream as truncated, so the bytes
          // may be just the beginning.
          values[name] = new SentFile(Buffer.concat(chunks), stream.truncated === true)
        })
      })
      form.on('error', fail)
      form.on('close', () => resolve(values))
      request.on('aborted', fail)
      request.pipe(form)
    } catch {
      fail()
    }
  }).catch(() => refuse('Dữ liệu gửi lên không hợp lệ')) as Promise<Values>
}
