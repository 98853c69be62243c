/*
 * Shows the chart component with made-up numbers, to look at its different shapes side by side.
 * The chips choose one entry of `spans`, which is drawn both as a line and as columns. Two more
 * charts have fixed data: one with long names, one with a set top and months that have no value
 * yet.
 */
import { useState } from 'react'
import { Chip, Chips } from '~/kit/scaffold/chip'
import { Section } from '~/kit/scaffold/section'
import { Chart } from './chart'

/** The same numbers each time. */
const wave = (at: number, most: number) => Math.round(most * (0.5 + 0.3 * Math.sin(at * 1.7) + 0.2 * Math.cos(at * 0.6)))
/**
 * The factor in `wave` lies between 0 and 1, so values run from 0 to `most`: at 0 it is 0.5 + 0 +
 * 0.2, which makes 28 of 40.
 */
const series = (length: number, label: (at: number) => string, most: number) =>
  Array.from({ length }, (_, at) => ({ label: label(at), value: wave(at, most) }))

/**
 * The keys are both the chips' texts and the values of the state. Built once here, the arrays keep
 * their identity between renders, which `useChosen` compares to keep a tapped point. The last
 * three entries try values below zero, only zeros, and no points.
 */
const spans = {
  'Một ngày': series(24, at => `${at}h`, 40),
  'Một tuần': series(7, at => `${at + 1 < 10 ? 0 : ''}${at + 1}/05`, 1200),
  'Một tháng': series(31, at => `${at + 1 < 10 ? 0 : ''}${at + 1}/05`, 8_400_000),
  'Một năm': series(12, at => `Tháng ${at + 1}`, 1_250_000_000),
  'Lãi và lỗ': series(12, at => `Tháng ${at + 1}`, 9_000_000).map(({ label, value }) => ({ label, value: value - 4_000_000 })),
  'Toàn số 0': series(12, at => `Tháng ${at + 1}`, 0),
  'Chưa có gì': [],
}
/**
 * The longest is over 10 characters, so the plot wraps these labels and shows them all instead of
 * leaving some out.
 */
const names = [
  'Phòng trọ khép kín gần Royal City, đủ đồ, giờ giấc tự do',
  'Chung cư mini Sao Mai',
  'Căn hộ dịch vụ ban công rộng, nhìn ra Hồ Tây, nuôi được thú cưng',
  'Ký túc xá',
  'Nhà nguyên căn 3 tầng',
  'Phòng 12m²',
]

export default function Gallery() {
  const [span, choose] = useState<keyof typeof spans>('Một tháng')
  return (
    <>
      <Section>
        <Chips>
          {(Object.keys(spans) as (keyof typeof spans)[]).map(name => (
            <Chip key={name} selected={name === span} onPressed={() => choose(name)}>
              {name}
            </Chip>
          ))}
        </Chips>
        <Chart title="Tổng số hoá đơn" name="01/05 Đến 31/05" points={spans[span]} height={320} />
        <Chart title="Doanh thu tổng" columns points={spans[span]} height={320} />
      </Section>
      <Section>
        <Chart title="Lượt xem phòng" columns points={names.map((label, at) => ({ label, value: 240 - at * 35 }))} height={360} />
      </Section>
      <Section>
        <Chart
          title="Triệu đồng, tới tháng 8"
          color="var(--done)"
          top={100}
          points={series(12, at => `T${at + 1}`, 90).map((point, at) => (at < 8 ? point : { ...point, value: null }))}
          height={300}
        />
      </Section>
    </>
  )
}
