/*
 * Answers the plugin calls of a packed app in place of a phone. A call comes in by name with its
 * options, is written down, and is looked up in a table whose entries work on files, secrets and
 * albums held in memory; calls to the network really go out through send. Flags such as
 * allowsPosition are read at the moment of the call, so a test can change the user's mind between
 * two taps. Events go the other way, through fire.
 */
import { send } from './back_end.ts'

export type System = 'android' | 'ios'
type Options = Record<string, any>

/** What a plugin's own code refuses with. */
export class Refusal extends Error {
  /**
   * Code and data stay undefined where a refusal has none, as with 'Share.share'.
   */
  constructor(
    message: string,
    readonly code?: string,
    readonly data?: object,
  ) {
    super(message)
  }
}

/**
 * Files are kept under this prefix plus their path. Writing, appending and deleting take the short
 * path, while uploading and sharing take the full address that writeFile gave back.
 */
const cache = 'file:///data/user/0/com.belstrand.stavira/cache/'

/** The phone outside the page: what its user, its system and its store have decided, and what it was asked for. */
export class NativeSide {
  /** The link that started the app. */
  launchUrl?: string
  /**
   * Decides both the permission reported and whether a position is given or refused.
   */
  allowsPosition = false
  hasUpdate = false
  /** All that the page has asked for, such as 'Share.share', with what it gave. */
  readonly asked: [method: string, options: Options][] = []
  /** Asked for, but not written below. */
  readonly unknown: string[] = []
  /**
   * Secrets, files and albums belong to this object and not to the page, so they outlast a reload.
   */
  private readonly secrets = new Map<string, string>()
  private readonly files = new Map<string, Buffer>()
  private readonly albums = new Set<string>()
  constructor(
    readonly system: System,
    private readonly fire: (event: string, data: object) => void,
  ) {}

  /**
   * The options of each call to one method, in the order they came; an empty list if there was
   * none.
   */
  of = (method: string) => this.asked.filter(([name]) => name === method).map(([, options]) => options)

  async answer(method: string, options: Options) {
    // Written down before the answer, so refused calls count as well.
    this.asked.push([method, options])
    // A method without an entry is noted and answered with undefined instead of failing, so it is
    // up to the test to look at the list.
    if (!this.answers[method]) this.unknown.push(method)
    return this.answers[method]?.(options)
  }

  /** After the plugins' Java, Kotlin and Swift. */
  private readonly answers: Record<string, (options: Options) => unknown> = {
    'App.getInfo': () => ({ name: 'Stavira', id: 'com.belstrand.stavira', build: '7', version: '1.0.0' }),
    'App.getLaunchUrl': () => this.launchUrl && { url: this.launchUrl },
    'App.minimizeApp': () => {},

    'SecureStorage.setSynchronizeKeychain': () => {},
    'SecureStorage.internalGetItem': ({ prefixedKey }) => ({ data: this.secrets.get(prefixedKey) ?? null }),
    'SecureStorage.internalSetItem': ({ prefixedKey, data }) => void this.secrets.set(prefixedKey, data),
    'SecureStorage.internalRemoveItem': ({ prefixedKey }) => ({ success: this.secrets.delete(prefixedKey) }),
    'SecureStorage.internalClearItemsWithPrefix': () => this.secrets.clear(),

    'Filesystem.stat': ({ path }) => {
      if (!this.files.has(cache + path)) throw new Refusal('File does not exist.', 'OS-PLUG-FILE-0008')
      return { type: 'file' }
    },
    'Filesystem.writeFile': ({ path, data, encoding }) => {
      // Without an encoding the data is taken as base64; with one, such as 'utf8', as text.
      this.files.set(cache + path, Buffer.from(data, encoding ?? 'base64'))
      return { uri: cache + path }
    },
    'Filesystem.appendFile': ({ path, data }) => {
      // The file must have been written before, and each piece is decoded from base64 by itself
      // before it is joined on.
      const all = Buffer.concat([this.files.get(cache + path)!, Buffer.from(data, 'base64')])
      this.files.set(cache + path, all)
    },
    'Filesystem.deleteFile': ({ path }) => void this.files.delete(cache + path),

    'CapacitorHttp.request': async ({ url, method, data, dataType, headers }) => {
      // Form data arrives as a list of entries and has to be written out first; other data goes as
      // it is.
      const reply = await send(url, method, headers, dataType === 'formData' ? form(headers, data) : data)
      const text = reply.body.toString()
      // Looks at the headers before spell has changed them: on iOS the name would be
      // 'content-type' afterwards and JSON would stay text.
      const isJson = reply.headers['Content-Type']?.includes('application/json')
      return { url, status: reply.status, headers: this.spell(reply.headers), data: isJson ? JSON.parse(text) : text }
    },
    'FileTransfer.uploadFile': async ({ url, path, method, headers, progress }) => {
      const file = this.files.get(path)
      if (!file) throw new Refusal('Operation failed because file does not exist.', 'OS-PLUG-FLTR-0007')
      const { length } = file
      const report = { type: 'upload', url, contentLength: length, lengthComputable: true }
      // Two reports, at half and at the whole, both before the file is sent: 4.800.000 bytes give
      // 2.400.000 and then 4.800.000.
      if (progress) for (const bytes of [length / 2, length]) this.fire('FileTransfer.progress', { ...report, bytes })
      const reply = await send(url, method, headers, file)
      const answer = { headers: reply.headers, body: reply.body.toString() }
      // From 400 on, an upload is refused, with status and body in its data, whereas
      // 'CapacitorHttp.request' hands back any status as an ordinary answer.
      if (reply.status >= 400) throw new Refusal('HTTP error', 'OS-PLUG-FLTR-0010', { httpStatus: reply.status, ...answer })
      return { bytesSent: length, responseCode: String(reply.status), response: answer.body, headers: reply.headers }
    },

    'Media.getAlbums': () => ({ albums: [...this.albums].map(name => ({ name, identifier: `/media/${name}` })) }),
    'Media.createAlbum': ({ name }) => {
      if (this.albums.has(name)) throw new Refusal('Album already exists', 'filesystemError')
      this.albums.add(name)
    },
    'Media.savePhoto': async ({ path, albumIdentifier }) => {
      // Only Android insists on an album; on iOS a photo may come without one.
      if (this.system === 'android' && !albumIdentifier) throw new Refusal('Album identifier required', 'argumentError')
      // A photo on the web is really fetched and must answer with 200. Other paths are not looked
      // up.
      if (/^http/.test(path) && (await send(path)).status !== 200) throw new Refusal('Download failed', 'downloadError')
      return { filePath: `${albumIdentifier}/IMG_1.jpg` }
    },
    'Clipboard.write': () => {},
    'Share.share': ({ text, url, files }) => {
      if (!text && !url && !files?.length) throw new Refusal('Must provide a URL or Message or files')
      // A file can be shared only if it was written before and goes by its full address.
      for (const file of files ?? []) if (!this.files.has(file)) throw new Refusal('only file urls are supported')
      return { activityType: '' }
    },

    'Geolocation.checkPermissions': () => ({ location: this.allowsPosition ? 'granted' : 'prompt-with-rationale' }),
    'Geolocation.getCurrentPosition': () => {
      if (!this.allowsPosition) throw new Refusal('Location permission request was denied.', 'OS-PLUG-GLOC-0003')
      return { timestamp: Date.now(), coords: { latitude: 21.03, longitude: 105.79, accuracy: 12 } }
    },

    'FirebaseMessaging.getToken': () => ({ token: 'phone-token' }),
    'FirebaseMessaging.deleteToken': () => {},
    'FirebaseMessaging.removeAllDeliveredNotifications': () => {},
    'FirebaseMessaging.requestPermissions': () => ({ receive: 'granted' }),

    'AppUpdate.getAppUpdateInfo': () => ({
      currentVersionName: '1.0.0',
      updateAvailability: this.hasUpdate ? 2 : 1,
      ...(this.system === 'ios' ? { availableVersionName: '1.1.0' } : { availableVersionCode: '8' }),
    }),
    'AppUpdate.openAppStore': ({ appId }) => {
      if (!appId) throw new Refusal('appId must be provided.')
    },
  }

  /** Android leaves headers as the server has spelled them. */
  private spell(headers: Record<string, string>) {
    // On iOS names come in small letters, so 'Content-Type' turns into 'content-type'.
    if (this.system === 'android') return headers
    return Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]))
  }
}

/** A form as the bridge hands it over, written out as phones do. */
function form(headers: Record<string, string>, entries: Record<string, string>[]) {
  // The boundary was already chosen by whoever set the header, and the body must use the same:
  // 'multipart/form-data; boundary=abc' gives 'abc', and the parts begin with '--abc'.
  const boundary = headers['Content-Type']!.split('boundary=')[1]
  // A string goes in as text; anything else is a file, which gets a name and a type and is decoded
  // from base64.
  const parts = entries.flatMap(({ key, value, type, fileName, contentType }) => [
    `--${boundary}\r\nContent-Disposition: form-data; name="${key}"`,
    type === 'string' ? '\r\n\r\n' : `; filename="${fileName}"\r\nContent-Type: ${contentType}\r\n\r\n`,
    type === 'string' ? value! : Buffer.from(value!, 'base64'),
    '\r\n',
  ])
  // Turns text into UTF-8 and leaves the bytes of files as they are, so both can be joined. The
  // last line, with dashes at both ends, closes the form.
  return Buffer.concat([...parts, `--${boundary}--\r\n`].map(part => Buffer.from(part as string)))
}
