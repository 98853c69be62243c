/*
 * Lists rows that open pages for trying out the paged lists: very long ones, a failing network,
 * tabs by status, and a plain list. Two of the pages build a `PagedList` themselves and hand it to
 * the view, while the others give `StatusTabList` a load function. The paged load functions at the
 * foot wait a little, build their items anew for each request, filter them by the search words and
 * cut out one page, which is then wrapped like a server's answer.
 */
import { useState } from 'react'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { posts } from '~/components/post_item/examples'
import { PostItem } from '~/components/post_item/post_item'
import { PostPicture } from '~/components/post_item/post_picture'
import { fullAddress, postArea, postCapacity, postPrice } from '~/components/post_item/post_text'
import { RoomSummary } from '~/components/post_item/room_summary'
import { contractStatus, postCount, postStatus } from '~/const/status'
import type { ManageRepository } from '~/data/repository/manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, screen } from '~/kit/navigator/navigator'
import { LabelValue, Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card, Section } from '~/kit/scaffold/section'
import { Contract } from '~/model/contract'
import { Renter } from '~/model/renter'
import { Service } from '~/model/service'
import { AddContractScreen, PostDetailsScreen } from '~/screen/screens'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { isFound } from '~/utils/plain_text'
import { wait } from '~/utils/wait'
import { PagedList } from './paged_list'
import { PagedListView } from './paged_list_view'
import { StatusTabList } from './status_tab_list'

/**
 * Pages count from 1. Of 45 items, page 2 takes places 20 to 39 and has a next one, as 40 < 45;
 * page 3 takes the last 5 and ends the list, as 60 is not below 45. With exactly 40 items page 2
 * is already the last, and an empty list gives no items, no next page and a total of 0.
 */
const page = <T,>(all: T[], page: number, size = 20) => ({
  data: {
    items: all.slice((page - 1) * size, page * size),
    nextPageUrl: page * size < all.length ? 'next' : null,
    total: all.length,
  },
})
/**
 * The first three posts are repeated in turn. `id` and `title` stand after the spread, so that
 * they replace those of the copied post and differ from card to card.
 */
const rooms = Array.from({ length: 2000 }, (_, at) => ({ ...posts[at % 3]!, id: at + 1, title: `Phòng ${at + 1}` }))

/** 2,000 cards, of which `size` arrive at a time. */
const LongList = screen(async () => ({
  default: ({ size }: { size: number }) => {
    // Made in the initializer of the state, so that a redraw keeps the list with its loaded rows
    // instead of beginning again.
    const [list] = useState(() => {
      const list = new PagedList(async at => {
        await wait(at === 1 ? 100 : 300)
        // With a size of 20 there are 100 pages; with 2000 the first one holds every room and
        // names no next page.
        return page(rooms, at, size)
      })
      list.refresh()
      return list
    })
    return (
      <Scaffold title="2.000 phòng">
        <PagedListView
          list={list}
          shape="tiles"
          header={<Section title="Phía trên danh sách">Cuộn cùng các phòng</Section>}
          row={post => <PostItem post={post} />}
        />
      </Scaffold>
    )
  },
}))

/** The first load and the third page fail once. */
const Failing = screen(async () => ({
  default: () => {
    const [list] = useState(() => {
      // Belongs to this one list, so the failures come back when the page is opened anew.
      const failed = new Set<number>()
      const list = new PagedList(async at => {
        await wait(1000)
        // An odd page throws on its first request and is remembered, so the next request for it
        // gets through. The 70 rooms make four pages of at most 20, which leaves 1 and 3 to fail.
        if (at % 2 && !failed.has(at)) {
          failed.add(at)
          throw new Error('Không có kết nối mạng')
        }
        return page(rooms.slice(0, 70), at)
      })
      list.refresh()
      return list
    })
    return (
      <Scaffold title="Mạng chập chờn">
        <PagedListView list={list} shape="pictures" row={room => <Card>{room.title}</Card>} />
      </Scaffold>
    )
  },
}))

/** Declared as the host's own lists are, over stand-in back-ends. */
const HostPosts = screen(async () => ({
  default: ({ initTab, isNext }: { initTab?: number; isNext?: boolean }) => (
    <StatusTabList
      title="Bài đăng cho thuê phòng"
      load={getAllPostManagement}
      tabs={postStatus.tabs()}
      count={({ status }) => postCount.label(status)}
      initTab={initTab}
      search="Tìm kiếm bài đăng"
      shape="pictures"
      empty="Không có bài đăng"
      card={post => (
        <RoomSummary
          picture={<PostPicture post={post} />}
          title={post.title}
          area={postArea(post)}
          capacity={postCapacity(post)}
          sex={post.sex}
          price={postPrice(post)}
          address={fullAddress(post)}
        />
      )}
      open={post => Navigator.push(PostDetailsScreen, { id: post.id! })}
      add={() => Navigator.push(Failing)}
      isNext={isNext}
    />
  ),
}))

/**
 * Adds to the tabs and the search a `range`, and shows how `add` can work on the list it is given.
 */
const Contracts = screen(async () => ({
  default: ({ initTab, isNext }: { initTab?: number; isNext?: boolean }) => (
    <StatusTabList
      title="Hợp đồng"
      load={getAllContract}
      tabs={contractStatus.tabs('contractStatus')}
      initTab={initTab}
      search="Tên, sđt người đại diện"
      range
      empty="Không có hợp đồng"
      card={contract => {
        // The first renter marked as representative speaks for the contract. Where the list is
        // missing or nobody is marked, `renter` is undefined and both values below are too, while
        // a missing deposit is shown as 0.
        const renter = contract.listRenter?.find(renter => renter.isRepresent)
        return (
          <>
            <LabelValue label="Đại diện thuê:" value={renter?.name} />
            <LabelValue label="Số điện thoại: " value={renter?.phoneNumber} />
            <LabelValue
              strong
              label="Tiền hợp đồng:"
              value={`${LumoStringUtils.convertToMoney(contract.depositMoney ?? 0)} VNĐ`}
            />
          </>
        )
      }}
      open={contract => Navigator.push(AddContractScreen, { contractId: contract.id! })}
      add={async list => {
        // Anything but a plain true, such as a dialog closed without an answer, leaves the list as
        // it is.
        if ((await LumoDialogApp.showDialogYesNo('Tạo hợp đồng?')) === true) list.showTab(0)
      }}
      isNext={isNext}
    />
  ),
}))

/** All of a list at once, from side to side. */
const Services = screen(async () => ({
  default: () => (
    <StatusTabList
      title="Dịch vụ"
      load={getAllService}
      shape="lines"
      card={service => <LabelValue label={service.serviceName} value={`${service.serviceCharge}đ/${service.serviceUnit}`} />}
      open={service => LumoAlert.showSuccess(`${service.serviceName}`)}
    />
  ),
}))
/**
 * Typed after the repository's method, so a changed signature shows up here when types are
 * checked. The second `data` replaces the one from `reply`: the services come as a bare array,
 * without page fields.
 */
const getAllService: typeof ManageRepository.getAllService = async () => ({
  ...reply({ data: {} }),
  data: ['Điện', 'Nước', 'Gửi xe'].map((serviceName, id) =>
    Service({ id, serviceName, serviceCharge: 3500, serviceUnit: 'tháng' }),
  ),
})

const getAllPostManagement: typeof ManageRepository.getAllPostManagement = async ({ page: at, status, search } = {}) => {
  await wait(600)
  // Status 1 has no posts, which brings up the empty text; any other status has 45, or three
  // pages. Each post takes on the status that was asked for.
  const all = Array.from({ length: status === 1 ? 0 : 45 }, (_, id) => ({
    ...posts[id % 3]!,
    id: id + 1,
    status: status as number,
  }))
  // The search comes before the cutting, so `total` and the page numbers count only the posts that
  // were found.
  return reply(
    page(
      all.filter(post => isFound(String(search ?? ''), post.title)),
      at as number,
    ),
  )
}
const getAllContract: typeof ManageRepository.getAllContract = async ({ page: at, contractStatus, search } = {}) => {
  await wait(600)
  const names = ['Trần Thị Đào', 'Lê Văn An', 'Nguyễn Hoàng Phương Uyên']
  // 31 contracts fill one page of 20 and one of 11, with deposits from 2,500,000 up to 77,500,000.
  // Each has exactly one renter, on which the filter below relies when it reads the first name
  // without a check.
  const all = Array.from({ length: 31 }, (_, id) =>
    Contract({
      id,
      status: contractStatus as number,
      depositMoney: 2_500_000 * (id + 1),
      listRenter: [Renter({ name: names[id % 3], phoneNumber: '0912345678', isRepresent: true })],
    }),
  )
  return reply(
    page(
      all.filter(({ listRenter }) => isFound(String(search ?? ''), listRenter![0]!.name)),
      at as number,
    ),
  )
}
/**
 * `currentPage` stands before the spread, so data that brings its own would replace the 1.
 */
const reply = <D,>({ data }: { data: D }) => ({
  code: 200,
  success: true,
  msgCode: null,
  msg: null,
  data: { currentPage: 1, ...data },
})

/**
 * Some rows share a page and differ only in its arguments: `size` decides whether the 2,000 rooms
 * come in parts or at once, and `initTab` and `isNext` are passed on to the tab list.
 */
export default () => (
  <Section flush>
    <Row title="Bài đăng của chủ nhà" onPressed={() => Navigator.push(HostPosts, {})} />
    <Row title="Bài đăng của chủ nhà: thẻ thứ hai" onPressed={() => Navigator.push(HostPosts, { initTab: 1 })} />
    <Row title="Hợp đồng của chủ nhà" onPressed={() => Navigator.push(Contracts, {})} />
    <Row title="Tạo hợp đồng" onPressed={() => Navigator.push(Contracts, { initTab: 1, isNext: true })} />
    <Row title="Dịch vụ" onPressed={() => Navigator.push(Services)} />
    <Row title="2.000 phòng, 20 mỗi trang" onPressed={() => Navigator.push(LongList, { size: 20 })} />
    <Row title="2.000 phòng cùng lúc" onPressed={() => Navigator.push(LongList, { size: 2000 })} />
    <Row title="Mạng chập chờn" onPressed={() => Navigator.push(Failing)} />
  </Section>
)
