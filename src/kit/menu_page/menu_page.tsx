import type { ReactNode } from 'react'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'

interface MenuPageProps {
  title: string
  /** What a row says, and the screen that it opens; with that screen's props, where it needs any. */
  rows: readonly (readonly [label: ReactNode, screen: Screen<any>, props?: object])[]
}

/** A page that only leads on. */
export const MenuPage = ({ title, rows }: MenuPageProps) => (
  <Scaffold title={title}>
    {rows.map(([label, screen, props], at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change
      <Card key={at} flush>
        <Row title={label} onPressed={() => Navigator.push(screen, props)} />
      </Card>
    ))}
  </Scaffold>
)
