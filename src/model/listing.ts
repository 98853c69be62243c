import { bool, int, text } from './record'

// What every record of a place to live shares: towers, rooms, posts, requests and search filters.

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

export const openingHours = {
  hourOpen: int,
  minuteOpen: int,
  hourClose: int,
  minuteClose: int,
}

export const furnishings = {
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

export const areaNames = {
  provinceName: text,
  districtName: text,
  wardsName: text,
}

export const areaIds = {
  province: int,
  district: int,
  wards: int,
}
