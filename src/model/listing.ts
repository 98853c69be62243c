import { bool, type Field, int, real, text } from './record'

// What the records of a place to live have in common: towers, rooms, posts, requests and search filters.

export const areaNames = { provinceName: text, districtName: text, wardsName: text }
export const areaIds = { province: int, district: int, wards: int }

/** In dong. Towers and the posts of renters know utilities in whole dong only. */
export const prices = (utility: Field<number>) => ({
  money: real,
  deposit: real,
  electricMoney: utility,
  waterMoney: utility,
  hasWifi: bool,
  wifiMoney: utility,
  hasPark: bool,
  parkMoney: utility,
})

export const amenities = {
  hasWc: bool,
  hasWindow: bool,
  hasSecurity: bool,
  hasFreeMove: bool,
  hasOwnOwner: bool,
  hasAirConditioner: bool,
  hasWaterHeater: bool,
  hasKitchen: bool,
  hasFridge: bool,
  hasWashingMachine: bool,
  hasMezzanine: bool,
  hasBed: bool,
  hasWardrobe: bool,
  hasTivi: bool,
  hasPet: bool,
  hasBalcony: bool,
}
export const moreAmenities = {
  hasFingerPrint: bool,
  hasKitchenStuff: bool,
  hasCeilingFans: bool,
  hasCurtain: bool,
  hasDecorativeLights: bool,
  hasMattress: bool,
  hasMirror: bool,
  hasPicture: bool,
  hasPillow: bool,
  hasShoesRasks: bool,
  hasSofa: bool,
  hasTable: bool,
  hasTree: bool,
}
/** Most of the same, in the order of towers and of the posts of renters. */
export const interior = {
  hasFingerPrint: bool,
  hasKitchenStuff: bool,
  hasTable: bool,
  hasDecorativeLights: bool,
  hasPicture: bool,
  hasTree: bool,
  hasPillow: bool,
  hasMattress: bool,
  hasShoesRasks: bool,
  hasCurtain: bool,
}

export const place = {
  ...areaIds,
  addressDetail: text,
  ...amenities,
  hourOpen: int,
  minuteOpen: int,
  hourClose: int,
  minuteClose: int,
}
