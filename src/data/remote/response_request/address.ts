/*
 * Reads a list of areas, and refuses a reply without one.
 */
import { LocationAddress } from '~/model/location_address'
import { required } from '~/model/record'
import { listOf } from '../reply'

export const AddressResponse = listOf(LocationAddress, required)
