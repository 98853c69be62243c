/*
 * Holds the sandbox's records in memory, one table for each kind, and callers share both the
 * `store` object and the row objects in it. A row is made by `add`, changed in place by `set` and
 * moved aside by `remove`, so whoever still holds it sees later changes. Look-ups differ in how
 * they treat a gap: `get`, `recall` and `first` return undefined, while `find` refuses the
 * request. The rights given to a table are what session.ts checks before an administrator may
 * handle other people's rows.
 */
import { refuse } from './refusal'

/** A stored record, under the keys that it has on the wire. */
export interface Row {
  id: number
  created_at: string
  updated_at: string
  [key: string]: any
}
export type Values = Record<string, any>

/**
 * The time is moved ahead by seven hours, written as UTC and stripped of its Z: 20:00 UTC on 1 May
 * becomes 03:00 on 2 May. Read back as UTC, such a text lies seven hours in the future.
 */
const VIETNAM = 7 * 3_600_000
/** Times are those of the clock on a wall in Vietnam, without a zone: some screens show them just as they come. */
export const moment = (time = Date.now()) => new Date(time + VIETNAM).toISOString().slice(0, -1)

export class Table {
  private readonly rows = new Map<number, Row>()
  private readonly removed = new Map<number, Row>()
  /**
   * It only goes up, so the id of a removed row is not given out again, and ids start at 1.
   */
  private lastId = 0
  /** Any of these rights lets administrators handle everybody's records; without one they are private. */
  readonly rights: string[]

  constructor(
    private readonly missing: string,
    ...rights: string[]
  ) {
    this.rights = rights
  }

  /**
   * The caller's object is copied, and an id in it loses to the new one. A given created_at also
   * serves as updated_at, unless that is given too.
   */
  add(values: Values): Row {
    const { created_at = moment(), updated_at = created_at } = values
    const row = { ...values, created_at, updated_at, id: ++this.lastId }
    this.rows.set(row.id, row)
    return row
  }
  /**
   * Writes into the stored row itself and returns it. The values must not bring a different id,
   * because the map would keep the row under the old one.
   */
  set(row: Row, values: Values): Row {
    return Object.assign(row, values, { updated_at: moment() })
  }
  /**
   * The row vanishes from lists, counts and `find`, but stays within reach of `recall`.
   */
  remove(row: Row) {
    this.rows.delete(row.id)
    this.removed.set(row.id, row)
  }
  get(id: number | null | undefined): Row | undefined {
    return id == null ? undefined : this.rows.get(id)
  }
  /** A record that another one names. That one outlives its deletion and goes on showing it. */
  recall(id: number | null | undefined): Row | undefined {
    return id == null ? undefined : (this.rows.get(id) ?? this.removed.get(id))
  }
  /** The record that a request names. */
  find(id: number): Row {
    // A removed row counts as missing here, and so does NaN from an unreadable id.
    return this.rows.get(id) ?? refuse(this.missing, 404)
  }
  /**
   * Yields the oldest match, since the map keeps the order in which rows were added.
   */
  first(fits: (row: Row) => boolean): Row | undefined {
    for (const row of this.rows.values()) if (fits(row)) return row
    return undefined
  }
  /** Newest first, as lists show them. */
  all(fits: (row: Row) => boolean = () => true): Row[] {
    // The array is new but its rows are the stored ones: reordering it changes nothing here,
    // writing to a row does.
    return [...this.rows.values()].filter(fits).reverse()
  }
  count(fits: (row: Row) => boolean): number {
    let total = 0
    for (const row of this.rows.values()) if (fits(row)) total++
    return total
  }
}

const post = 'Bài đăng không tồn tại hoặc đã bị xoá'
export const store = {
  users: new Table('Không tìm thấy người dùng', 'manage_user'),
  roles: new Table('Không tìm thấy phân quyền'),
  transactions: new Table('Không tìm thấy giao dịch', 'manage_wallet'),
  deposits: new Table('Không tìm thấy yêu cầu nạp tiền'),
  banks: new Table('Không tìm thấy tài khoản ngân hàng'),
  walletHistory: new Table('Không tìm thấy giao dịch'),
  payouts: new Table('Không tìm thấy yêu cầu rút tiền', 'manage_wallet', 'manage_collaborator'),
  commissions: new Table('Không tìm thấy hoa hồng', 'manage_collaborator'),
  deviceTokens: new Table('Không tìm thấy thiết bị'),
  notifications: new Table('Không tìm thấy thông báo'),
  messages: new Table('Không tìm thấy tin nhắn', 'manage_message'),
  conversations: new Table('Không tìm thấy cuộc trò chuyện'),

  towers: new Table('Không tìm thấy toà nhà', 'manage_motel'),
  motels: new Table('Không tìm thấy phòng', 'manage_motel'),
  services: new Table('Không tìm thấy dịch vụ'),
  supporters: new Table('Không tìm thấy quản lý', 'manage_motel'),
  posts: new Table(post, 'manage_mo_post'),
  findRoomPosts: new Table(post, 'manage_mo_post'),
  roommatePosts: new Table(post, 'manage_mo_post'),
  favourites: new Table('Không tìm thấy bài đăng yêu thích'),
  violations: new Table('Không tìm thấy báo cáo', 'manage_mo_post', 'manage_report_statistic'),
  quickRequests: new Table('Không tìm thấy yêu cầu tìm phòng nhanh', 'manage_motel_consult'),
  reservations: new Table('Không tìm thấy yêu cầu giữ chỗ', 'manage_motel_consult', 'manage_report_statistic'),
  leads: new Table('Không tìm thấy khách hàng tiềm năng', 'manage_renter', 'manage_report_statistic'),
  leadHistory: new Table('Không tìm thấy lịch sử'),

  renters: new Table('Không tìm thấy người thuê', 'manage_renter', 'manage_report_statistic'),
  contracts: new Table('Không tìm thấy hợp đồng', 'manage_contract'),
  bills: new Table('Không tìm thấy hoá đơn', 'manage_bill'),
  problems: new Table('Không tìm thấy sự cố', 'manage_report_problem'),

  banners: new Table('Không tìm thấy banner'),
  discovers: new Table('Không tìm thấy khu vực'),
  discoverItems: new Table('Không tìm thấy quận huyện'),
  contacts: new Table('Không tìm thấy thông tin liên hệ'),
  configs: new Table('Không tìm thấy cấu hình'),
  helpCategories: new Table('Không tìm thấy danh mục'),
  helpPosts: new Table('Không tìm thấy bài viết'),
  categories: new Table('Không tìm thấy danh mục'),
  products: new Table('Không tìm thấy sản phẩm'),
  cartItems: new Table('Không tìm thấy sản phẩm trong giỏ hàng'),
  orders: new Table('Không tìm thấy đơn hàng', 'manage_order_service_sell'),
  addresses: new Table('Không tìm thấy địa chỉ'),
}
