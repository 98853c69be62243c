/*
 * Renders a cancel and an agree button for the route they stand in. Cancel closes it without a
 * result; agreeing only calls `onAgree`, which decides what happens to the route.
 */
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { useRoute } from '~/kit/navigator/navigator_view'

export function AgreeActions({ onAgree }: { onAgree: () => void }) {
  const route = useRoute()
  return (
    <>
      <LumoButtonSizeChild text="Hủy" width={100} color="var(--band)" textColor="var(--text)" onPressed={() => route.close()} />
      <LumoButtonSizeChild text="Đồng ý" width={100} onPressed={onAgree} />
    </>
  )
}
