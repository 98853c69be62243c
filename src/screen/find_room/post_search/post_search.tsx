import type { ReactNode } from 'react'
import type { Shape } from '~/kit/list/list_skeleton'
import { useController } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { FindRoomController, type SearchStart } from './find_room_controller'
import { FoundPosts } from './found_posts'
import { SearchBar } from './search_bar'

interface PostSearchProps<T> {
  start: SearchStart
  load: ConstructorParameters<typeof FindRoomController<T>>[0]
  shape: Shape
  row: (post: T) => ReactNode
}

/** A public list of posts under a search box. A screen says what it asks for and what its rows look like. */
export function PostSearch<T>({ start, load, ...found }: PostSearchProps<T>) {
  const search = useController(() => new FindRoomController(load, start))
  return (
    <Scaffold bar={<SearchBar search={search} />}>
      <FoundPosts search={search} {...found} />
    </Scaffold>
  )
}
