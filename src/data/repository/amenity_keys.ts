/** The query keys of what a place offers, shared by the searches. */
export const amenityKeys =
  'hasPet hasTivi hasWc hasWindow hasSecurity hasFreeMove hasOwnOwner hasAirConditioner hasWaterHeater hasKitchen hasFridge hasWashingMachine hasMezzanine hasBed hasWardrobe hasBalcony hasFingerPrint hasKitchenStuff hasCeilingFans hasCurtain hasDecorativeLights hasMattress hasMirror hasSofa hasPicture hasPillow hasTable hasShoesRasks hasTree'
