/**
 * Lists the amenities that a room can have and turns them into titled sections for a screen. Both
 * tables map a flag to its usual label and the name of its icon file. `amenitySections` walks them
 * in the order written here and puts a screen's own label, if it has one, before the usual one.
 */
const comforts = {
  hasWc: ['Khép kín', 'wc-khep-kin'],
  hasMezzanine: ['Gác xép', 'gac-xep'],
  hasBalcony: ['Ban công', 'ban-cong'],
  hasFingerPrint: ['Ra vào vân tay', 'ra-vao-van-tay'],
  hasOwnOwner: ['Không chung chủ', 'khong-chung-chu'],
  hasPet: ['Nuôi pet', 'nuoi-pet'],
} as const
/**
 * The keys go out unchanged as `flag`, so their spelling is part of what callers receive; renaming
 * one changes more than this table.
 */
const furniture = {
  hasAirConditioner: ['Điều hoà', 'dieu-hoa'],
  hasWaterHeater: ['Nóng lạnh', 'nong-lanh'],
  hasKitchen: ['Kệ bếp', 'ke-bep'],
  hasFridge: ['Tủ lạnh', 'tu-lanh'],
  hasBed: ['Giường ngủ', 'giuong'],
  hasWashingMachine: ['Máy giặt', 'may-giat'],
  hasKitchenStuff: ['Đồ dùng bếp', 'do-dung-bep'],
  hasTable: ['Bàn ghế', 'ban-ghe'],
  hasDecorativeLights: ['Đèn trang trí', 'den-trang-tri'],
  hasPicture: ['Tranh trang trí', 'tranh-trang-tri'],
  hasTree: ['Cây cối trang trí', 'cay-coi-trang-tri'],
  hasPillow: ['Chăn,ga gối', 'chan-ga-goi'],
  hasWardrobe: ['Tủ quần áo', 'tu-quan-ao'],
  hasMattress: ['Nệm', 'nem'],
  hasShoesRasks: ['Kệ giày dép', 'ke-giay-dep'],
  hasCurtain: ['Rèm', 'rem'],
  hasCeilingFans: ['Quạt trần', 'quat-tran'],
  hasMirror: ['Gương toàn thân', 'guong'],
  hasSofa: ['Sofa', 'sofa'],
} as const

/**
 * Derived from both tables, so a new entry extends it by itself, and `ownLabels` cannot name a
 * flag that neither table has. For `filter`, `hasWc` becomes "Vệ sinh khép kín" with the icon
 * `/assets/icon_images/wc-khep-kin.png`, while `hasBed` keeps "Giường ngủ".
 */
export type Amenity = keyof typeof comforts | keyof typeof furniture

/** What some screens call by another name. */
const ownLabels = {
  detail: {},
  filter: { hasWc: 'Vệ sinh khép kín', hasPet: 'Nuôi Pet', hasPillow: 'Chăn ga gối' },
  roomForm: { hasWc: 'Nhà vệ sinh', hasPet: 'Nuôi Pet', hasPillow: 'Chăn ga gối' },
  postForm: { hasWc: 'Vệ sinh khép kín', hasWaterHeater: 'Bình nóng lạnh', hasCeilingFans: 'Quạt tràn' },
} satisfies Record<string, Partial<Record<Amenity, string>>>

/** The two sections of amenities, in the words of one kind of screen. */
export const amenitySections = (screen: keyof typeof ownLabels) =>
  [
    { title: 'Tiện nghi', picture: 'assets/icon_host/tien-nghi.png', section: comforts },
    { title: 'Nội thất', picture: 'assets/icon_host/noi-that.png', section: furniture },
  ].map(({ section, ...head }) => ({
    ...head,
    amenities: Object.entries(section).map(([flag, [label, icon]]) => ({
      flag: flag as Amenity,
      label: (ownLabels[screen] as Partial<Record<string, string>>)[flag] ?? label,
      icon: `/assets/icon_images/${icon}.png`,
    })),
  }))
