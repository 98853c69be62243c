import { MdConstruction } from 'react-icons/md'
import { LumoButtonSizeChild } from '~/components/button/lumo_button'
import { EmptyView } from '~/components/empty/empty_view'
import { Navigator } from '~/components/navigator/navigator'
import { useRoute } from '~/components/navigator/navigator_view'
import { Scaffold } from '~/components/scaffold/scaffold'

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
