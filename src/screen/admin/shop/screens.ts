/*
 * Declares the shop screens as navigation targets with deferred imports, so screens can name one
 * another without static import cycles.
 */
import { screen } from '~/kit/navigator/navigator'

export const AddServicesSellScreen = screen(() => import('./categories/add_services_sell_screen'))

export const ServicesSellDetailScreen = screen(() => import('./products/services_sell_detail_screen'))
export const ProductDetailScreen = screen(() => import('./products/product_detail_screen'))
export const AddProductScreen = screen(() => import('./products/add_product_screen'))
