/*
 * Shows a category's products as priced tiles, opens one by id and adds new ones to the same
 * category.
 */
import { unitPrice } from '~/components/cart/product_facts'
import { ProductTile } from '~/components/cart/product_tile'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import type { Category } from '~/model/category'
import { AddProductScreen, ProductDetailScreen } from '../screens'

/** The products of one category. */
export default function ServicesSellDetailScreen({ category }: { category: Category }) {
  // The category id serves twice, as the query filter and as the preset of a new product, so what
  // is added here belongs to this list. Opening a tile ties the refresh to that product, which may
  // come back edited or deleted.
  return (
    <StatusTabList
      title={category.name ?? 'Dịch vụ'}
      load={AdminManageRepository.getAllServiceSell}
      query={{ categoryServiceSellIds: category.id! }}
      shape="tiles"
      card={(product, list) => (
        <ProductTile
          product={product}
          price={unitPrice(product)}
          onPressed={() => list.pages.refreshAfter(Navigator.push(ProductDetailScreen, { id: product.id! }), product)}
        />
      )}
      add={() => Navigator.push(AddProductScreen, { categoryId: category.id! })}
      canAdd={list => !list.pages.isFirst}
    />
  )
}
