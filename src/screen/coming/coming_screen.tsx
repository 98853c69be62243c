/*
 * Shows a notice that the feature is still being completed, under the title it is given. The back
 * button is left out when the route is the first, which has none before it.
 */
import { MdConstruction } from 'react-icons/md'
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { EmptyView } from '~/kit/empty/empty_view'
import { Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'

export function ComingScreen({ title }: { title: string }) {
  const route = useRoute()
  return (
    <Scaffold title={title}>
      <EmptyView text="Chức năng này đang được hoàn thiện, bạn quay lại sau nhé" icon={<MdConstruction />}>
        {!Navigator.isFirst(route) && <LumoButtonSizeChild text="Quay lại" onPressed={() => route.back()} />}
      </EmptyView>
    </Scaffold>
  )
}
