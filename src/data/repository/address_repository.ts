/*
 * Reads provinces, then the districts of one province, then the wards of one district, all in the
 * same reply shape.
 */
import { LumoService } from '~/data/remote/clients'
import { AddressResponse } from '~/data/remote/response_request/address'

/**
 * The paths set the order of calls: getDistrict needs a province and getWard a district, so the
 * choice higher up has to be made first.
 */
export const AddressRepository = {
  getProvince: LumoService.get('place/vn/province', AddressResponse),
  getDistrict: LumoService.get('place/vn/district/{province}', AddressResponse),
  getWard: LumoService.get('place/vn/wards/{district}', AddressResponse),
}
